/** Gets each text of the busy overlay, and `undefined` to hide it. Once its screen has gone it answers false, which ends an upload. */
export type OnProgress = (text: string | undefined) => unknown;

/** Shows the busy overlay for as long as `request` takes. */
export async function withProgress<Result>(
  onProgress: OnProgress,
  request: Promise<Result>,
  text = '提交数据...',
) {
  onProgress(text);
  try {
    return await request;
  } finally {
    onProgress(undefined);
  }
}
