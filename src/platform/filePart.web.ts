import type { LocalFile } from './filePart';

export async function appendFilePart(form: FormData, field: string, { uri, name, type }: LocalFile) {
  form.append(field, new Blob([await read(uri)], { type }), name);
}

async function read(uri: string): Promise<ArrayBuffer> {
  // A browser cannot open a path on a phone, so such a file goes up empty.
  if (!/^(https?|blob|data):/.test(uri)) return new ArrayBuffer(0);
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`The file could not be read (status ${reply.status}).`);
  return reply.arrayBuffer();
}
