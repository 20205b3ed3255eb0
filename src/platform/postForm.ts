import { appendFilePart, type LocalFile } from './filePart';

/** A photo of some megabytes takes minutes on a slow network. */
const TIMEOUT_MS = 300_000;

/** Posts the fields and then the file, whole, as `file`. Answers the reply's status. */
export async function postForm(
  address: string,
  fields: Record<string, string>,
  file: LocalFile,
): Promise<number> {
  const deadline = new AbortController();
  const timer = setTimeout(() => deadline.abort(), TIMEOUT_MS);
  try {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    await appendFilePart(form, 'file', file);
    return (await fetch(address, { method: 'POST', body: form, signal: deadline.signal })).status;
  } finally {
    clearTimeout(timer);
  }
}
