/*
 * Reads the import lines of the feature folders as text, builds a graph of which feature uses
 * which, and fails with the path of each circle it finds.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

const featureOf = (path: string) => relative(__dirname, path).split(sep)[0] ?? '';

/** For each feature, the other features that its files import. */
function readImports() {
  const imports = new Map<string, Set<string>>();
  for (const name of readdirSync(__dirname, { recursive: true, encoding: 'utf8' })) {
    if (!/(?<!\.test)\.tsx?$/.test(name)) continue;
    const file = join(__dirname, name);
    const feature = featureOf(file);
    for (const [, from, path = ''] of readFileSync(file, 'utf8').matchAll(
      /from '(@\/features|\.\.)\/(.+)'/g,
    )) {
      // A `..` import is resolved from the importing file's folder, so `../api` inside
      // `home/startUp` lands in `home` and is not counted.
      const other = featureOf(from === '..' ? join(dirname(file), from, path) : join(__dirname, path));
      if (other !== feature) imports.set(feature, new Set(imports.get(feature)).add(other));
    }
  }
  return imports;
}

test('features do not import each other in circles', () => {
  const imports = readImports();
  const circles: string[] = [];
  const done = new Set<string>();

  function follow(feature: string, trail: string[]) {
    // The trail is checked before `done`: with a → b → a, the second `a` is still on the trail and
    // gets reported.
    if (trail.includes(feature)) circles.push([...trail.slice(trail.indexOf(feature)), feature].join(' → '));
    else if (!done.has(feature)) {
      for (const other of imports.get(feature) ?? []) follow(other, [...trail, feature]);
      done.add(feature);
    }
  }

  for (const feature of imports.keys()) follow(feature, []);
  // Guards against a pattern that matches nothing, which would leave no circles to find.
  expect(imports.size).toBeGreaterThan(0);
  expect(circles).toEqual([]);
});
