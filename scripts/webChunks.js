/**
 * Expo moves every module that two screens share into one file, which the first page then loads: it would grow with
 * each screen. Here each screen's file holds all that it needs beyond the first page's own code. A module that comes a
 * second time is passed over, so it still runs only once.
 */
const fs = require('node:fs');
const Module = require('node:module');

const file = require.resolve('@expo/metro-config/build/serializer/serializeChunks');
const call = 'const commonChunk = extractCommonChunk(chunks, graph, options);';

function keepChunksWhole() {
  const source = fs.readFileSync(file, 'utf8');
  if (!source.includes(call)) throw new Error(`${file} has changed: look anew at how it shares modules.`);
  const changed = new Module(file, module);
  changed.filename = file;
  changed.paths = module.paths;
  changed._compile(source.replace(call, 'const commonChunk = undefined;'), file);
  // Expo may have loaded the file before: what it holds on to is the object of its exports.
  Object.assign(require(file), changed.exports);
}

module.exports = { keepChunksWhole };
