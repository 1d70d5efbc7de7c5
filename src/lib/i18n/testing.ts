// Components are tested without the frames that bring the app's own texts along.
import { addAppTexts } from './i18n.svelte';
import appTexts from './tables/app/en';

await addAppTexts(appTexts, 'en');
