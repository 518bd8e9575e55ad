import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { checkNode, installChromium, installPackages, readJson, root } from './setup.mjs';

checkNode();
installPackages();
installChromium();

const reports = mkdtempSync(path.join(tmpdir(), 'korvi-tests-'));
const unitReport = path.join(reports, 'unit.json');
const browserReport = path.join(reports, 'browser.json');

/** Runs a step and shows its output when it ends, so that steps side by side don't mix. */
function step(name, words, environment = {}) {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', ...words], {
      cwd: root,
      env: { ...process.env, ...environment },
    });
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

const checks = await Promise.all([
  step('types', ['tsc', '--noEmit', '-p', '.']),
  step('lint and import directions', ['biome', 'check', '--error-on-warnings', '--max-diagnostics=50', '.']),
  step('unit tests', ['jest', '--json', `--outputFile=${unitReport}`]),
  step('web build', ['tsx', 'scripts/web.mjs'], { LOCAL_SETTINGS: 'true' }),
]);
const [types, lint, unit, build] = checks;
for (const check of [types, lint, build]) if (!check) count(0, 1);
countReport(unitReport, unit, (report) => ({ passed: report.numPassedTests, failed: report.numFailedTests }));

if (build) {
  const browser = await step(
    'browser tests',
    ['playwright', 'test', '--config', 'e2e/playwright.config.ts'],
    {
      PLAYWRIGHT_JSON_OUTPUT_NAME: browserReport,
    },
  );
  countReport(browserReport, browser, ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));
}

rmSync(reports, { recursive: true, force: true });
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed === 0 ? 0 : 1);
