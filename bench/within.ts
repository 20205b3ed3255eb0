export class Stall extends Error {}

/** Fails in place of waiting for ever on a page that has stalled. */
export function within<Result>(minutes: number, subject: string, work: Promise<Result>) {
  return new Promise<Result>((resolve, reject) => {
    const giveUp = () => reject(new Stall(`${subject} came to no end in ${minutes} min.`));
    const timer = setTimeout(giveUp, minutes * 60_000);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
