import { commitCount } from './commits';

// Taken before the timers are wrapped, so that the benchmark's own are never counted.
const { setTimeout, requestAnimationFrame, fetch } = window;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
export const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

export const requests = { open: 0, hotPages: 0 };

export function countRequests() {
  window.fetch = (address, options) => {
    requests.open += 1;
    if (typeof address === 'string' && address.includes('/latest/hot/')) requests.hotPages += 1;
    return fetch(address, options).finally(() => (requests.open -= 1));
  };
}

const MOST_REQUEST_MS = 30_000;

async function answers() {
  const deadline = Date.now() + MOST_REQUEST_MS;
  while (requests.open > 0) {
    if (Date.now() > deadline) throw new Error('A request is never answered.');
    await pause(10);
  }
}

/** A screen that never stops drawing, such as a countdown, is left after this many turns. */
const MOST_BUSY_TURNS = 12;

/** Waits for a stretch with no request open and nothing drawn. */
export async function rest(quietMs = 200) {
  for (let busyTurns = 0; busyTurns < MOST_BUSY_TURNS; busyTurns++) {
    await answers();
    const before = commitCount();
    await nextFrame();
    await pause(quietMs);
    if (commitCount() === before && requests.open === 0) return;
  }
}
