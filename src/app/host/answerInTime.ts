const PATIENCE_MS = 3000;

/** The host's answer; nothing when the call fails, or when a page would keep the user waiting for it. */
export async function answerInTime<Answer>(
  answer: Promise<Answer>,
  patienceMs = PATIENCE_MS,
): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, patienceMs, undefined);
  });
  try {
    return await Promise.race([answer, silence]);
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
