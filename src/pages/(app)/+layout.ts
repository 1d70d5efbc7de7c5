import { holdAppTexts, orderCourse } from '$lib/stores/openApp';
import type { LayoutLoad } from './$types';

export const load: LayoutLoad = async ({ parent, route }) => {
	// Not awaited: the course is on its way while the page comes to life. The feed needs its questions first.
	if (route.id !== '/(app)/feed') orderCourse();
	await holdAppTexts((await parent()).language);
};
