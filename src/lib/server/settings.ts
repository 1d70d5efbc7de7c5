// The deployment's settings. Read at each use, so that tests can change them.
export function setting(name: string): string {
	return process.env[name]?.trim() ?? '';
}
