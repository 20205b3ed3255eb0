/**
 * Answers how to read the milliseconds since now. The phone's clock may be set back meanwhile, and the steady one stands
 * still while the phone sleeps, so whichever went further counts.
 */
export function startStopwatch() {
  const steady = performance.now();
  const clock = Date.now();
  return () => Math.max(performance.now() - steady, Date.now() - clock);
}
