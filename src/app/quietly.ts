import { log } from './log';

/** Runs a side task, whose failure must not reach the page. */
export async function quietly(task: () => unknown) {
  try {
    await task();
  } catch (error) {
    log(error);
  }
}
