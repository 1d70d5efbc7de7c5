/** A browser remembers for the life of the page that a module could not be had. Under another address it asks again. */
export function afresh<Module>(load: () => Promise<Module>, error: unknown): () => Promise<Module> {
	const address = /https?:\/\/\S+?\.js\b/.exec(String(error))?.[0];
	return address ? () => import(/* @vite-ignore */ `${address}?${Date.now()}`) : load;
}
