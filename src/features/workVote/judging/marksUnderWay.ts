const marks = new Set<Promise<void>>();
let refusals = 0;

/** Once a group is submitted its marks are final, so the submission waits for those that are still on their way. */
export function trackMark(mark: Promise<void>) {
  marks.add(mark);
  void mark.finally(() => marks.delete(mark));
}

export function markRefused() {
  refusals += 1;
}

/** Answers whether the server has accepted all marks that were under way. */
export async function marksAccepted(): Promise<boolean> {
  const before = refusals;
  await Promise.all(marks);
  return refusals === before;
}
