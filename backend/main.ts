/*
 * Starts the local back end from the command line. A flag wins over its environment variable, and
 * port and scenario have a fixed default after that. The scenario is checked before the server
 * starts, and a failed start ends the process with code 1.
 */
import path from 'node:path';
import { parseArgs } from 'node:util';
import { type ScenarioName, scenarios } from 'backend/server/scenarios';
import { startServer } from './server/server';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '4000' },
    host: { type: 'string', default: process.env.HOST },
    scenario: { type: 'string', default: process.env.SCENARIO ?? 'default' },
    web: { type: 'string', default: process.env.WEB_FOLDER },
    app: { type: 'string', default: process.env.APP_PROXY },
  },
});

const names = Object.keys(scenarios) as ScenarioName[];
/**
 * Looking the name up among the real keys also narrows a free string to ScenarioName.
 */
const scenario = names.find((name) => name === values.scenario);

if (!scenario) {
  console.error(`There is no scenario "${values.scenario}". Choose one of: ${names.join(', ')}`);
  process.exit(1);
}

// The port is part of the sign-ins file name, so servers on different ports keep separate files.
startServer({
  port: Number(values.port),
  host: values.host,
  scenario,
  webFolder: values.web && path.resolve(values.web),
  appProxy: values.app,
  controls: true,
  signIns: path.join(__dirname, `../node_modules/.cache/korvi/sign-ins-${values.port}.json`),
}).then(
  ({ address }) => console.log(`The local back end listens at ${address}`),
  (error: Error) => {
    console.error(error);
    process.exit(1);
  },
);
