/** Builds the browser's release into dist/, as `npm start` serves it and the flows play it. */
import { cpSync, rmSync } from 'node:fs';
import { prepare } from './lib/prepare.mjs';

prepare();
console.log('Building the app …');
const { exportWebApp } = await import('./lib/exportApp.mjs');
const app = await exportWebApp();
rmSync('dist', { recursive: true, force: true });
cpSync(app, 'dist', { recursive: true });
