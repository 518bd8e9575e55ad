/** Checks what the web build makes people wait for who open the app for the first time, often on a slow line. */
const path = require('node:path');

/** KB of code before it is compressed: 1.3 times what `npm run bench` finds for the least app of this kind. */
const LIMIT = 900;

/** Loaded one after the other, each with all that it imports. */
const PARTS = ['index.ts', 'App/shell/routes/GuestStackNavigator.tsx', 'App/base/translations/en/first.ts'];

const root = path.join(__dirname, '..');
const nameOf = (file) => path.relative(root, file).split(path.sep).join('/');

/** The package that a file belongs to, or its folder. */
const groupOf = (name) =>
  /^node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(name)?.[1] ?? name.split('/').slice(0, -1).join('/');

/** Packages and folders by size, each with the shortest way by which the app's files import it. */
function describe(modules, sizeOf) {
  const byFile = new Map(modules.map((module) => [module.path, module]));
  const importers = new Map(PARTS.map((part) => [path.join(root, part), null]));
  // Grows while it is read, until all files are in it.
  for (const importer of importers.keys())
    for (const { absolutePath: file } of byFile.get(importer).dependencies.values())
      if (byFile.has(file) && !importers.has(file)) importers.set(file, importer);

  const groups = new Map();
  for (const file of importers.keys()) {
    const group = groups.get(groupOf(nameOf(file))) ?? { size: 0, way: [] };
    groups.set(groupOf(nameOf(file)), group);
    group.size += sizeOf(byFile.get(file));
    if (group.way.length > 0) continue;
    for (let next = importers.get(file); next; next = importers.get(next)) group.way.push(nameOf(next));
  }
  return [...groups]
    .sort(([, one], [, other]) => other.size - one.size)
    .slice(0, 30)
    .map(([name, { size, way }]) => {
      const own = way.filter((file) => file.startsWith('App/'));
      return `${(size / 1000).toFixed(0).padStart(5)} KB  ${[name, ...own].join(' < ')}`;
    });
}

function checkFirstPage(chunks, sizeOf) {
  const first = chunks.filter(({ entries }) =>
    [...entries].some((entry) => PARTS.includes(nameOf(entry.path))),
  );
  if (first.length !== PARTS.length) throw new Error('scripts/firstPage.js: a file of PARTS has moved.');
  const modules = [...new Set(first.flatMap(({ deps }) => [...deps]))];
  const size = Math.ceil(modules.reduce((sum, module) => sum + sizeOf(module), 0) / 1000);
  console.log(`The visitors' first page loads ${size} KB of code; ${LIMIT} are allowed.`);
  if (size <= LIMIT) return;
  throw new Error(`The visitors' first page has grown too large: ${size} KB of code, and ${LIMIT} are allowed.
Most often a new import brings along what this page doesn't show, such as all pictures (App/ui/theme/images) or
the date package (App/base/time). Find it in this list, where "a < b" means that b imports a, and import it only in files that
other pages need. An operation with its record weighs up to 0.5 KB: once nothing in the list is there by mistake, and
only many such small things have added up, raise LIMIT in scripts/firstPage.js.
${describe(modules, sizeOf).join('\n')}`);
}

module.exports = { checkFirstPage };
