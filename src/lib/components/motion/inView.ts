interface Area {
	/** Share of the element that has to be in view. */
	threshold: number;
	rootMargin?: string;
}

/** Reports when the element comes into view and when it leaves. Gives the function that ends the watch. */
export function watchInView(element: Element, area: Area, report: (isInView: boolean) => void): () => void {
	const observer = new IntersectionObserver((entries) => {
		const latest = entries.at(-1);
		if (latest) report(latest.isIntersecting && latest.intersectionRatio >= area.threshold);
	}, area);
	observer.observe(element);
	return () => observer.disconnect();
}
