import { orderCourse } from '$lib/stores/openApp';
import type { LayoutLoad } from './$types';

// Not awaited: the course is on its way while the page comes to life.
export const load: LayoutLoad = () => orderCourse();
