// Prints the figures of docs/performance.md. Usage: npm run bench -- [start] [feed] [lists] [open] [leaks] [size]
import { execFileSync } from 'node:child_process';
import { printFigures, type Figure } from './figures';
import { GROUPS } from './groups';
import { SLOWDOWN } from './Probe';
import { Stall } from './within';

/**
 * Names of groups; an empty list selects them all.
 */
const asked = process.argv.slice(2);

async function takeAgainAfterStall(take: () => Promise<Figure[]> | Figure[]) {
  try {
    // Without `await` a rejection would leave the function before `catch` could see it.
    return await take();
  } catch (error) {
    if (!(error instanceof Stall)) throw error;
    console.warn(`${error.message} Starting the group again.`);
    // The second try is not caught here, so another stall counts as a failure of the group.
    return take();
  }
}

async function main() {
  const unknown = asked.filter((name) => !GROUPS.some((group) => group.name === name));
  if (unknown.length > 0) throw new Error(`No such group: ${unknown.join(', ')}`);
  const groups = GROUPS.filter(({ name }) => asked.length === 0 || asked.includes(name));
  // Blocks until the build has ended. A failing build throws, and then no group is measured.
  execFileSync(process.execPath, ['bench/build.mjs', ...groups.map(({ needs }) => needs)], {
    stdio: 'inherit',
  });

  console.log(
    `Times are medians of CPU time; start-up and the feed run ${SLOWDOWN} times slowed. Limits are in brackets.`,
  );
  for (const { name, take } of groups) {
    try {
      printFigures(await takeAgainAfterStall(take));
    } catch (error) {
      console.error(`The group "${name}" gave no figures.`, error);
      // Sets the code without exiting, so the remaining groups still run and the process reports
      // the failure at its end.
      process.exitCode = 1;
    }
  }
}

void main();
