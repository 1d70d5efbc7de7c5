// Pictures of handwritten work, from the camera or from a file.

const LONGEST_SIDE = 1920;
const QUALITY = 0.85;
/** Larger files are made smaller: handwriting needs no more, and the server takes 16 MB at most. */
const LARGE_FILE = 2_000_000;

/** The rear camera. It must never stay on behind another screen. */
export class Camera {
	#stream: MediaStream | null = null;
	#request = 0;

	/** Null when it has been stopped while the learner was still being asked for permission. */
	async open(): Promise<MediaStream | null> {
		this.stop();
		const request = this.#request;
		const stream = await navigator.mediaDevices.getUserMedia({
			video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
			audio: false
		});
		if (request !== this.#request) {
			release(stream);
			return null;
		}
		this.#stream = stream;
		return stream;
	}

	stop(): void {
		this.#request++;
		if (this.#stream) release(this.#stream);
		this.#stream = null;
	}
}

const release = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/** The current frame as a data URL. Empty while there is none. */
export function grabFrame(video: HTMLVideoElement): string {
	return video.videoWidth ? draw(video, video.videoWidth, video.videoHeight) : '';
}

/** The picture in a file as a data URL. Rejects when it holds none that the browser can show. */
export async function readPicture(file: File): Promise<string> {
	const address = URL.createObjectURL(file);
	try {
		const picture = new Image();
		picture.src = address;
		await picture.decode();
		if (file.size <= LARGE_FILE) return await readFile(file);
		const { naturalWidth: width, naturalHeight: height } = picture;
		const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
		return draw(picture, Math.round(width * scale), Math.round(height * scale));
	} finally {
		URL.revokeObjectURL(address);
	}
}

function draw(picture: CanvasImageSource, width: number, height: number): string {
	const canvas = document.createElement('canvas');
	canvas.width = width;
	canvas.height = height;
	canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
	return canvas.toDataURL('image/jpeg', QUALITY);
}

const readFile = (file: File) =>
	new Promise<string>((resolve, reject) => {
		const reader = new FileReader();
		reader.onload = () => resolve(String(reader.result));
		reader.onerror = () => reject(reader.error);
		reader.readAsDataURL(file);
	});
