import { holdAppTexts, orderCourse } from '$lib/stores/openApp';
import type { LayoutLoad } from './$types';

export const load: LayoutLoad = async ({ parent }) => {
	// Not awaited: the course is on its way while the page comes to life.
	orderCourse();
	await holdAppTexts((await parent()).language);
};
