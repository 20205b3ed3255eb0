import { File } from 'expo-file-system';

export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** Adds a file on the device to a multipart form. */
export async function appendFilePart(form: FormData, field: string, file: LocalFile): Promise<void> {
  // React Native's `fetch` reads a part by its `uri`; Expo's, which replaces it by default, by its `bytes`.
  const part = { ...file, bytes: () => new File(file.uri).bytes() };
  form.append(field, part as unknown as Blob);
}
