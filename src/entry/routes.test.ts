/*
 * Reads each feature's routes.ts from disk and checks that `routes` holds the very same getter
 * under each name, so a table that was never spread in, or a name that a later table overwrote,
 * fails by name.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { routes } from './routes';

test('every route of a feature is the one registered under its name', () => {
  const features = join(__dirname, '../features');
  const files = readdirSync(features).map((feature) => join(features, feature, 'routes.ts'));
  const tables = files
    .filter(existsSync)
    .flatMap((file) => Object.entries<object>(require(file)))
    .filter(([exported]) => exported.endsWith('Routes'));
  const registered = new Map<string, unknown>(Object.entries(routes));

  const lost = tables.flatMap(([exported, table]) =>
    Object.entries(table)
      .filter(([name, getScreen]) => registered.get(name) !== getScreen)
      .map(([name]) => `${exported}.${name}`),
  );
  // Without a single table found, the check below would pass on nothing.
  expect(tables.length).toBeGreaterThan(0);
  expect(lost).toEqual([]);
});
