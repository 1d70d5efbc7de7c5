/** Whether the device asks for less motion. Svelte's own question brings along a good kilobyte of script. */
export const wantsLessMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;
