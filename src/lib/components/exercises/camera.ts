// Pictures of handwritten work, from the camera or from a file.

/** Handwriting needs no more, and the server takes 16 MB at most. */
const LONGEST_SIDE = 1920;
const QUALITY = 0.85;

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

/**
 * The picture in a file as a data URL. It is always drawn anew: the file itself can tell where and with which device
 * it was taken. Rejects when it holds none that the browser can show.
 */
export async function readPicture(file: File): Promise<string> {
	const address = URL.createObjectURL(file);
	try {
		const picture = new Image();
		picture.src = address;
		await picture.decode();
		const { naturalWidth: width, naturalHeight: height } = picture;
		const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
		return draw(picture, Math.round(width * scale), Math.round(height * scale), file.type);
	} finally {
		URL.revokeObjectURL(address);
	}
}

function draw(picture: CanvasImageSource, width: number, height: number, type = 'image/jpeg'): string {
	const canvas = document.createElement('canvas');
	canvas.width = width;
	canvas.height = height;
	const context = canvas.getContext('2d')!;
	// A transparent ground would turn black, as ink is.
	context.fillStyle = 'white';
	context.fillRect(0, 0, width, height);
	context.drawImage(picture, 0, 0, width, height);
	const address = canvas.toDataURL(type, QUALITY);
	// Types that it can't write become PNG, which is large for a photo.
	return address.startsWith(`data:${type}`) ? address : canvas.toDataURL('image/jpeg', QUALITY);
}
