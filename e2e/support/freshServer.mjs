// The server that the browser tests share, with a data folder of its own for each run.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

process.env.DATA_DIR = mkdtempSync(join(tmpdir(), 'skolvana-'));
// It may name a live database.
delete process.env.DATABASE_URL;
process.on('exit', () => rmSync(process.env.DATA_DIR, { recursive: true, force: true }));
await import('../../scripts/serve.mjs');
