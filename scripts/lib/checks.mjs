import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { runTool } from './run.mjs';

/** A check gives `{ passed, failed, output }`, and perhaps `notes` to show also when it passed; a tool counts as one. */
export async function tool(...command) {
  const { ok, output } = await runTool(...command);
  return { passed: Number(ok), failed: Number(!ok), output };
}

/** If more test files fail, the cause isn't a busy machine, and none is repeated. */
const mostRepeats = 10;

async function runJest(args) {
  mkdirSync('.build', { recursive: true });
  const report = `.build/jest.${process.pid}.json`;
  const options = ['--ci', '--silent', '--passWithNoTests', '--json', `--outputFile=${report}`];
  const { ok, output } = await runTool('jest', [...options, ...args], { NODE_ENV: 'test' });
  try {
    const { testResults, numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
      readFileSync(report, 'utf8'),
    );
    const failures = testResults.filter(({ status }) => status === 'failed');
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    return { passed: numPassedTests, failed: ok ? failed : Math.max(failed, 1), failures, output };
  } catch {
    return { passed: 0, failed: 1, failures: [], output };
  } finally {
    rmSync(report, { force: true });
  }
}

const describe = (failures) =>
  failures.map(({ name, message }) => `${relative('.', name)}\n${message}`).join('\n');

/** Files that fail on a busy machine are run once more, by themselves. */
async function unitTests(places) {
  const missing = places.find((place) => !existsSync(place));
  if (missing) throw new Error(`There is no ${missing}`);
  const first = await runJest(places);
  const { failures } = first;
  if (!failures.length || failures.length > mostRepeats)
    return { ...first, output: describe(failures) || first.output };
  const files = failures.map(({ name }) => relative('.', name));
  const second = await runJest(['--runInBand', '--runTestsByPath', ...files]);
  const passedTwice = failures
    .flatMap(({ assertionResults }) => assertionResults)
    .filter(({ status }) => status === 'passed');
  return {
    passed: first.passed - passedTwice.length + second.passed,
    failed: second.failed,
    output: describe(second.failures) || second.output,
    notes: second.failed ? undefined : `! Failed beside others, passed by themselves: ${files.join(', ')}`,
  };
}

/** The checks that need no browser. Of the tests, only those in `places` run: folders or files, or all without any. */
export const quickChecks = (places = []) => ({
  format: () => tool('biome', ['format']),
  lint: () => tool('biome', ['check', '--formatter-enabled=false', '--error-on-warnings']),
  types: () => tool('tsc', ['--noEmit']),
  tests: () => unitTests(places),
});

/** Runs all checks at once, prints each result when it is ready, and the sum at the end. */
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
