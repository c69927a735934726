import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { runTool } from './run.mjs';

/** A check gives `{ passed, failed, output }`, and perhaps `notes` to show also when it passed; a tool counts as one. */
export async function tool(...command) {
  const { ok, output } = await runTool(...command);
  return { passed: Number(ok), failed: Number(!ok), output };
}

async function unitTests(patterns) {
  mkdirSync('.build', { recursive: true });
  const report = `.build/jest.${process.pid}.json`;
  const args = ['--ci', '--silent', '--passWithNoTests', '--json', `--outputFile=${report}`, ...patterns];
  const { ok, output } = await runTool('jest', args, { NODE_ENV: 'test' });
  try {
    const result = JSON.parse(readFileSync(report, 'utf8'));
    const failures = result.testResults.filter(({ status }) => status === 'failed');
    const failed = result.numFailedTests + result.numRuntimeErrorTestSuites;
    return {
      passed: result.numPassedTests,
      failed: ok ? failed : Math.max(failed, 1),
      output: failures.map(({ name, message }) => `${relative('.', name)}\n${message}`).join('\n') || output,
    };
  } catch {
    return { passed: 0, failed: 1, output };
  } finally {
    rmSync(report, { force: true });
  }
}

/** What can be told without a browser. `patterns` choose the test files. */
export const quickChecks = (patterns = []) => ({
  format: () => tool('biome', ['format']),
  lint: () => tool('biome', ['check', '--formatter-enabled=false', '--error-on-warnings']),
  types: () => tool('tsc', ['--noEmit']),
  tests: () => unitTests(patterns),
});

/** Runs all checks at once, tells of each when it is done, and ends with the line that counts. */
export async function runChecks(checks) {
  const total = { passed: 0, failed: 0 };
  const start = performance.now();
  await Promise.all(
    Object.entries(checks).map(async ([name, check]) => {
      const { passed, failed, output, notes } = await check().catch((error) => ({
        passed: 0,
        failed: 1,
        output: error instanceof Error ? error.message : String(error),
      }));
      total.passed += passed;
      total.failed += failed;
      const seconds = ((performance.now() - start) / 1000).toFixed(1);
      if (failed) console.log(`\n${output.trim()}\n`);
      if (notes) console.log(`\n${notes}\n`);
      console.log(`${failed ? '✗' : '✓'} ${name.padEnd(8)}${seconds.padStart(6)} s`);
    }),
  );
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}
