export interface TabItem {
	id: 'feed' | 'chapters' | 'tutor' | 'profile';
	href: string;
	labelKey: string;
}

export const TABS: readonly TabItem[] = [
	{ id: 'feed', href: '/feed', labelKey: 'tabs.feed' },
	{ id: 'chapters', href: '/chapters', labelKey: 'tabs.chapters' },
	{ id: 'tutor', href: '/tutor', labelKey: 'tabs.tutor' },
	{ id: 'profile', href: '/profile', labelKey: 'tabs.profile' }
];

/** Pages without a tab of their own count as practice, the home screen as none. */
export function activeTab(path: string): TabItem['id'] | null {
	if (path.startsWith('/home')) return null;
	return TABS.find(({ href }) => path.startsWith(href))?.id ?? 'feed';
}
