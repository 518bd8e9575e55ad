/**
 * How the web build is cut into files. Expo knows two ways: all that two screens share goes into one file, which the
 * first page then loads and which grows with each screen; or each screen carries its own copy. Here what several
 * screens share, and is large enough to be worth a request, becomes a file that is loaded along with the first of
 * them; what is small stays a copy in each. A module that comes a second time is passed over, so it runs only once.
 */
const fs = require('node:fs');
const Module = require('node:module');
const { checkFirstPage } = require('./firstPage');

const file = require.resolve('@expo/metro-config/build/serializer/serializeChunks');
const call = 'const commonChunk = extractCommonChunk(chunks, graph, options);';

/** In characters of minified code: about 4 KB when compressed. */
const WORTH_A_REQUEST = 12_000;

const sizeOf = (module) => module.output.reduce((sum, { data }) => sum + (data.code?.length ?? 0), 0);

/** Modules that the very same screens need, by those screens. */
function groupsOf(chunks) {
  const entries = new Set(chunks.flatMap((chunk) => [...chunk.entries]));
  const users = new Map();
  for (const [index, chunk] of chunks.entries())
    for (const module of chunk.deps) {
      if (!entries.has(module)) users.set(module, [...(users.get(module) ?? []), index]);
    }
  const groups = new Map();
  for (const [module, indexes] of users) {
    const key = indexes.join();
    const group = groups.get(key) ?? { chunks: indexes.map((index) => chunks[index]), modules: [], size: 0 };
    group.modules.push(module);
    group.size += sizeOf(module);
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** Takes the place of Expo's own step; `Chunk` is its class. */
function shareModules(Chunk, chunks, graph, options) {
  // Phones have all code from the start.
  if (graph.transformOptions.platform === 'web') checkFirstPage([...chunks], sizeOf);
  const screens = [...chunks].filter((chunk) => chunk.isAsync && !chunk.sealed);
  const shared = groupsOf(screens).filter(
    (group) => group.chunks.length > 1 && group.size >= WORTH_A_REQUEST,
  );
  for (const [index, { chunks: users, modules }] of shared.entries()) {
    const chunk = new Chunk(`/shared-${index}.js`, new Set(modules), graph, options, true);
    chunks.add(chunk);
    for (const user of users) {
      for (const module of modules) user.deps.delete(module);
      user.alongWith = [...(user.alongWith ?? []), chunk];
    }
  }
}

/** Where a screen is imported, the address names all its files, with a space between: see `App/shell/loadParts`. */
function nameAllFiles(Chunk) {
  const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies } = Chunk.prototype;
  // A file's name must change with what is loaded along with it.
  Chunk.prototype.getAsyncChunkTargets = function (chunkByPath) {
    return new Set([...getAsyncChunkTargets.call(this, chunkByPath), ...(this.alongWith ?? [])]);
  };
  Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, filenames) {
    const paths = getComputedPathsForAsyncDependencies.call(this, chunksByPath, filenames);
    for (const [module, address] of Object.entries(paths ?? {})) {
      const chunk = chunksByPath.get(module);
      const base = address.slice(0, -filenames.get(chunk).length);
      paths[module] = [chunk, ...(chunk.alongWith ?? [])].map((part) => base + filenames.get(part)).join(' ');
    }
    return paths;
  };
}

function shareBetweenScreens() {
  const source = fs.readFileSync(file, 'utf8');
  if (!source.includes(call)) throw new Error(`${file} has changed: look anew at how it shares modules.`);
  const changed = new Module(file, module);
  changed.filename = file;
  changed.paths = module.paths;
  changed._compile(
    source.replace(
      call,
      'exports.shareModules(Chunk, chunks, graph, options); const commonChunk = undefined;',
    ),
    file,
  );
  changed.exports.shareModules = shareModules;
  nameAllFiles(changed.exports.Chunk);
  // Expo may have loaded the file before: what it holds on to is the object of its exports.
  Object.assign(require(file), changed.exports);
}

module.exports = { shareBetweenScreens };
