/*
 * Opens each route that has an example, twelve to a test, and collects its faults with soft
 * checks, so that one broken route does not hide the others in its batch.
 */
import { examples } from '@sandbox/examples/examples';
import { expect, test } from './support/test';

const BATCH = 12;
const routes = Object.keys(examples);

// The unit sweep covers both platforms; here the routes take turns.
for (let first = 0; first < routes.length; first += BATCH) {
  const batch = routes.slice(first, first + BATCH);

  test(`${batch[0]} to ${batch.at(-1)} open without a fault`, async ({ phone }) => {
    for (const [index, route] of batch.entries()) {
      await phone.open(route, { platform: index % 2 === 0 ? 'ios' : 'android' });
      await phone.settle();
      // Emptying the list while reading it keeps one route's faults from being counted against the
      // next.
      expect.soft(phone.faults.splice(0), route).toEqual([]);
      await expect.soft(phone.text(/undefined|NaN/), route).toHaveCount(0, { timeout: 1000 });
    }
  });
}
