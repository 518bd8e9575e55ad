import { createServer } from 'node:net';
import path from 'node:path';
import { checkNode, endWhenTold, installPackages, root, startChild, stop } from './setup.mjs';

const { PORT = '4000' } = process.env;
const port = Number(PORT) || Number.NaN; // 0 would be any free port, at an address that nobody is told
const MEMBER = { email: 'aina@korvi.test', password: 'Korvi123!' };

const listen = (wanted) =>
  new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once('error', reject);
    probe.listen(wanted, () => {
      const { port: taken } = probe.address();
      probe.close(() => resolve(taken));
    });
  });

async function checkPort() {
  await listen(port);
  // Browsers open no page at some ports, such as 6000, and `fetch` refuses the same ones.
  const { cause } = await fetch(`http://localhost:${port}`).catch((error) => error);
  if (cause?.message === 'bad port') throw cause;
}

/**
 * Finds what the bundler says of mistakes in the app's code, with file and line but without the stack. Lines that begin with "Web "
 * are left out: they come from the open page, or only say that bundling failed.
 */
const APP_MISTAKE = /^(?!Web ).*( ERROR |Unable to resolve ).*(\n(?! +at |Import stack:|Web ).*)*/gm;

const saidAt = new Map();

/** While the app can't start, its page asks for the code every three seconds, and each time the bundler says the same. */
function sayOnce(mistake) {
  const isNew = Date.now() - (saidAt.get(mistake) ?? 0) > 10_000;
  saidAt.set(mistake, Date.now());
  if (isNew) console.log(mistake);
}

function run(name, command, words, environment) {
  const child = startChild(command, words, environment);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (data) => {
      output = `${output}${data}`.slice(-4000);
      const isBackEndMistake = name === 'back end' && stream === child.stderr;
      if (isBackEndMistake || process.argv.includes('--verbose')) process.stdout.write(data);
      else if (name === 'app bundler') String(data).match(APP_MISTAKE)?.forEach(sayOnce);
    });
  }
  child.on('exit', (code) => stop(`The ${name} stopped by itself (${code}):\n${output}`));
}

async function untilAnswered(address, seconds, statuses = [200]) {
  for (const end = Date.now() + seconds * 1000; Date.now() < end; ) {
    const answer = await fetch(address).catch(() => null);
    if (statuses.includes(answer?.status)) return answer;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return stop(
    `Nothing answered at ${address} within ${seconds} seconds. "npm start -- --verbose" shows more.`,
  );
}

const expoCli = path.join(root, 'node_modules', 'expo', 'bin', 'cli');
const tsxCli = path.join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs');

checkNode();
await checkPort().catch(({ code }) =>
  stop(
    code === 'EADDRINUSE'
      ? `Port ${port} is in use. Stop what runs there, or choose another: PORT=4100 npm start`
      : `Korvi can't be opened at port "${PORT}". Choose another: PORT=4100 npm start`,
  ),
);
installPackages();

const bundlerPort = await listen(0);
console.log('Starting the local back end and the app …');
// Phones reach it through the back end: by itself it would show the whole network the code and its settings.
run('app bundler', process.execPath, [expoCli, 'start', '--localhost', '--port', String(bundlerPort)], {
  CI: 'false', // would switch off reloading
  BROWSER: 'none',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Else it announces itself in the network, and downloads a debugger for phones.
  EXPO_UNSTABLE_HEADLESS: '1',
});
const watch = [
  'watch',
  // New files, too: else an import that was written before its file is never tried again.
  '--include=backend',
  // What the back end doesn't need. A restart throws out whoever has signed up.
  '--exclude=App/base/translations/**',
  '--exclude=**/{*.test,testing}.ts',
];
run('back end', process.execPath, [tsxCli, ...watch, 'backend/main.ts'], {
  PORT: String(port),
  APP_PROXY: `http://localhost:${bundlerPort}`,
  // Without polling, files that an editor or git replaces are watched only until then.
  CHOKIDAR_USEPOLLING: 'true',
  CHOKIDAR_INTERVAL: '500',
});

endWhenTold(0);

const address = `http://localhost:${port}`;
const page = await (await untilAnswered(address, 120)).text();
const bundle = /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
// With 500 the bundler says that the app has a mistake. The page opens by itself once that is mended.
if (bundle) await untilAnswered(new URL(bundle, address), 180, [200, 500]);

console.log(`
  Korvi is up:  ${address}
  Sign in as:   ${MEMBER.email}  /  ${MEMBER.password}
  Or sign up:   as yourself. Your documents are approved some ten seconds after you have sent them.
  List a car:   it waits for the operator. docs/developing.md says how to let it through.
  Next time:    everything begins anew with each start. Sign up again, or sign in as above.
  Codes:        ${address}/test/outbox shows what would have come by text message or mail.
  Stop:         Ctrl+C
`);
