import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const TINTED = /require\('([^']+\.svg)'\),\s*tint:/g;

// Android draws `currentColor` black whatever the tint; neither the browser nor the compiler would show it.
test('every tinted drawing takes its tint on Android', () => {
  const tables = readdirSync(__dirname).filter((file) => !file.includes('.test.'));
  const drawings = tables.flatMap((file) =>
    [...readFileSync(join(__dirname, file), 'utf8').matchAll(TINTED)].map((match) => match[1] ?? ''),
  );
  const path = (drawing: string) =>
    drawing.startsWith('.') ? join(__dirname, drawing) : join(process.cwd(), 'node_modules', drawing);

  expect(drawings.length).toBeGreaterThan(100);
  expect(drawings.filter((drawing) => readFileSync(path(drawing), 'utf8').includes('currentColor'))).toEqual(
    [],
  );
});
