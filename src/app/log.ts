/** The one door to the console. Mask secrets before they get here. */
export function log(...parts: unknown[]) {
  // oxlint-disable-next-line no-console
  console.log(...parts);
}

/** For a fault in the layer itself, as opposed to a failed request. */
export function logError(error: unknown) {
  // oxlint-disable-next-line no-console
  console.error(error);
}
