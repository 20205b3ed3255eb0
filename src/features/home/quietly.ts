import { log } from '@/app/log';

/** Runs a side task of the home page, whose failure must not reach the page. */
export async function quietly(task: () => unknown) {
  try {
    await task();
  } catch (error) {
    log(error);
  }
}
