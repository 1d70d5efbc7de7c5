// Run once after `npx cap add android`: lets the shell's pages use the microphone and the camera.
import { readFileSync, writeFileSync } from 'node:fs';

const file = new URL('../android/app/src/main/AndroidManifest.xml', import.meta.url);
const manifest = readFileSync(file, 'utf8');
const missing = ['RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS', 'CAMERA']
	.map((name) => `    <uses-permission android:name="android.permission.${name}" />\n`)
	.filter((line) => !manifest.includes(line.trim()));

writeFileSync(
	file,
	manifest.replace('</manifest>', () => `${missing.join('')}</manifest>`)
);
