// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from '@testing-library/svelte';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cancelRecording, startRecording, stopRecording } from '$lib/audio/recorder';
import MicButton from './MicButton.svelte';

vi.mock('$lib/audio/recorder');

const onTranscript = vi.fn();
/**
 * Settles the pending startRecording(), so each test decides when the microphone opens and whether
 * it does.
 */
let opened: (isOpen: boolean) => void;
let button: HTMLElement;

beforeEach(() => {
	vi.useFakeTimers();
	// Also takes back replies that a single test has set, so it has to come before the defaults
	// below.
	vi.resetAllMocks();
	vi.mocked(startRecording).mockImplementation(() => new Promise((resolve) => (opened = resolve)));
	// The spaces are there on purpose: the transcript is expected to arrive trimmed.
	vi.mocked(stopRecording).mockResolvedValue({ transcript: ' Hallo ', confidence: 1 });
	render(MicButton, { onTranscript });
	button = screen.getByRole('button');
});
afterEach(() => {
	cleanup();
	vi.useRealTimers();
});

const press = () => fireEvent.pointerDown(button, { button: 0 });
/**
 * A browser sends a click after the pointer goes up, but fireEvent sends just the one event, so
 * the click is added by hand. Its detail of 1 marks a pointer click.
 */
async function letGo() {
	await fireEvent.pointerUp(button);
	await fireEvent.click(button, { detail: 1 });
}
async function open(isOpen = true) {
	opened(isOpen);
	// Advances by no time at all, but lets the promises settle, so that the button can react to
	// the opened microphone.
	await vi.advanceTimersByTimeAsync(0);
}
const label = () => button.getAttribute('aria-label');

test('held down it records until it is let go', async () => {
	await press();
	await vi.advanceTimersByTimeAsync(100);
	await open();
	expect(label()).toBe('Aufnahme stoppen');
	await letGo();
	await vi.advanceTimersByTimeAsync(0);
	expect(onTranscript).toHaveBeenCalledExactlyOnceWith('Hallo');
	// The click that follows letting go must not start a second recording.
	expect(startRecording).toHaveBeenCalledOnce();
});

test('tapped it records until the next tap', async () => {
	await press();
	// No fake time passes between press and release, which makes this a tap: the recording goes on
	// after it.
	await letGo();
	await open();
	expect(onTranscript).not.toHaveBeenCalled();
	// A transcript of nothing but spaces is empty once trimmed. The second tap still stops the
	// recording, but nothing is handed on.
	vi.mocked(stopRecording).mockResolvedValue({ transcript: ' ', confidence: 0 });
	await press();
	await letGo();
	await vi.advanceTimersByTimeAsync(0);
	expect(stopRecording).toHaveBeenCalledOnce();
	expect(onTranscript).not.toHaveBeenCalled();
	expect(label()).toBe('Mikrofon starten');
});

test('let go while the microphone opens, it opens once and waits for the next tap', async () => {
	await press();
	await vi.advanceTimersByTimeAsync(100);
	await letGo();
	// On a touch screen the pointer also leaves when the finger is lifted. After the release this
	// must not count as sliding off.
	await fireEvent.pointerLeave(button);
	await open();
	expect(startRecording).toHaveBeenCalledOnce();
	expect(cancelRecording).not.toHaveBeenCalled();
	expect(label()).toBe('Aufnahme stoppen');
});

test('slid off, or left with its screen, it drops the recording', async () => {
	await press();
	await vi.advanceTimersByTimeAsync(100);
	// Here the pointer is still down, so leaving drops the recording even though the microphone
	// hasn't opened yet.
	await fireEvent.pointerLeave(button);
	expect(cancelRecording).toHaveBeenCalledOnce();
	// The cancelled start settles with false, which leaves the button ready for the next try.
	await open(false);

	// A click with detail 0 and no pointer events is what the keyboard causes. It starts a
	// recording too.
	await fireEvent.click(button, { detail: 0 });
	await open();
	// Removing the component during a recording has to cancel it, which makes the second call.
	cleanup();
	expect(cancelRecording).toHaveBeenCalledTimes(2);
	expect(stopRecording).not.toHaveBeenCalled();
});
