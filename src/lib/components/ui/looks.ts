// Class lists that several components share.

/** For a colour that content brings along, set as `--accent`: readable in light and dark. */
export const TINT =
	'bg-[color-mix(in_oklab,var(--accent)_16%,var(--color-surface))] text-[color-mix(in_oklab,var(--accent)_45%,var(--color-ink))]';

/** Gives a small control the height of a thumb without changing its drawing. */
export const TOUCH_AREA =
	"relative after:absolute after:-inset-x-1 after:top-1/2 after:h-11 after:-translate-y-1/2 after:content-['']";

/** Press and hover, as all buttons have them. */
export const PRESSABLE =
	'cursor-pointer transition-[translate,scale,background-color,box-shadow] duration-200 active:scale-97 disabled:cursor-default disabled:active:scale-100';
