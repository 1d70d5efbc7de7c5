// `npm start`: installs and builds what is missing, then serves the app.
import { chdir } from 'node:process';
import { fileURLToPath } from 'node:url';
import { buildApp, installPackages } from './prepare.mjs';

chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
if (!buildApp()) process.exit(1);
await import('./serve.mjs');
