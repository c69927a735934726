import { spawn } from 'node:child_process';
import { constants } from 'node:os';

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  // Otherwise the dev server fetches a debugger for phones.
  EXPO_UNSTABLE_HEADLESS: '1',
  EXPO_NO_TELEMETRY: '1',
  BROWSER: 'none',
};

const running = new Set();

// A signal may reach this process alone; what it has started ends with it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => {
    for (const child of running) child.kill(signal);
    process.exit(128 + constants.signals[signal]);
  });

/** Starts a tool of `node_modules`. */
export function startTool(tool, args, options) {
  const stdio = ['ignore', 'inherit', 'inherit'];
  const child = spawn(`node_modules/.bin/${tool}`, args, { env, stdio, ...options });
  running.add(child);
  return child.on('exit', () => running.delete(child));
}

/** Runs a tool to its end; its output is only of interest when it fails. */
export function runTool(tool, args, extraEnv) {
  return new Promise((resolve) => {
    const child = startTool(tool, args, { stdio: ['ignore', 'pipe', 'pipe'], env: { ...env, ...extraEnv } });
    let output = '';
    const collect = (text) => {
      output += text;
    };
    child.stdout.setEncoding('utf8').on('data', collect);
    child.stderr.setEncoding('utf8').on('data', collect);
    child.on('error', (error) => resolve({ ok: false, output: String(error) }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
