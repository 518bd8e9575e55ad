import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { checkNode, endWhenTold, installChromium, installPackages, readJson, startChild } from './setup.mjs';

/** `npm test -- phones` also checks what a phone build needs, as `.ci/run` does. */
const withPhones = process.argv.includes('phones');

checkNode();
installPackages();
installChromium();
endWhenTold(1);

const reports = mkdtempSync(path.join(tmpdir(), 'korvi-tests-'));
process.once('exit', () => rmSync(reports, { recursive: true, force: true }));
const unitReport = path.join(reports, 'unit.json');
const browserReport = path.join(reports, 'browser.json');

/** Runs a step and shows its output when it ends, so that steps side by side don't mix. */
function step(name, words, environment) {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = startChild('npx', ['--no-install', ...words], environment);
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - start) / 1000).toFixed(0);
      console.log(`\n${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.trimEnd());
      resolve(code === 0);
    });
  });
}

const counts = { passed: 0, failed: 0 };
const count = (passed, failed) => {
  counts.passed += passed;
  counts.failed += failed;
};

function countReport(file, ok, read) {
  try {
    const { passed, failed } = read(readJson(file));
    count(passed, failed || (ok ? 0 : 1));
  } catch {
    count(0, 1);
  }
}

/** For what has no tests to count. */
async function check(...given) {
  const isFine = await step(...given);
  if (!isFine) count(0, 1);
  return isFine;
}

async function testUnits() {
  const isFine = await step('unit tests', ['jest', '--json', `--outputFile=${unitReport}`]);
  countReport(unitReport, isFine, (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests,
  }));
}

/** What fails is run again, for its trace only: a test that fails now and then is a fault, too. */
async function testInBrowser() {
  const words = ['--config', 'e2e/playwright.config.ts', '--retries=1', '--fail-on-flaky-tests'];
  const report = { PLAYWRIGHT_JSON_OUTPUT_NAME: browserReport };
  const isFine = await step(
    'browser tests',
    ['playwright', 'test', ...words, '--reporter=list,json'],
    report,
  );
  countReport(browserReport, isFine, ({ stats }) => ({
    passed: stats.expected,
    failed: stats.unexpected + stats.flaky,
  }));
}

const built = check('web build', ['tsx', 'scripts/web.mjs'], { LOCAL_SETTINGS: 'true' });
await Promise.all([
  check('types', ['tsc', '--noEmit', '-p', '.']),
  check('lint and import directions', ['biome', 'check', '--error-on-warnings', '--max-diagnostics=50', '.']),
  testUnits(),
  built.then((isBuilt) => isBuilt && testInBrowser()),
  withPhones && built.then(() => check('phones', ['tsx', 'scripts/phones.mjs'])),
]);

console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed === 0 ? 0 : 1);
