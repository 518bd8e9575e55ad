/**
 * The build's settings: the environment wins over .env, .env over the local back end's values in .env.example.
 * A LIVE build takes nothing from .env.example, so that it can't ship with a local address. With LOCAL_SETTINGS only
 * .env.example counts: tests need the local back end, whatever a developer's own .env names.
 */
const fs = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');

const root = path.join(__dirname, '..');
const read = (file) => {
  const full = path.join(root, file);
  return fs.existsSync(full) ? parseEnv(fs.readFileSync(full, 'utf8')) : {};
};

function readSettings(environment = process.env) {
  const local = read('.env.example');
  if (environment.LOCAL_SETTINGS) return local;
  const given = { ...read('.env') };
  for (const key of Object.keys(local)) if (environment[key] !== undefined) given[key] = environment[key];
  if (given.MODE !== 'LIVE') return { ...local, ...given };
  const missing = Object.keys(local).filter((key) => !given[key]);
  if (missing.length > 0) throw new Error(`A LIVE build needs these settings in .env: ${missing.join(', ')}`);
  return given;
}

module.exports = { readSettings };
