import { File } from 'expo-file-system';
import { fileUri } from './fileUri';

export interface LocalFile {
  /** Its address or its bare path. */
  uri: string;
  name: string;
  type: string;
}

/** Adds a file on the device to a multipart form. */
export async function appendFilePart(form: FormData, field: string, file: LocalFile): Promise<void> {
  const uri = fileUri(file.uri);
  // React Native's `fetch` reads a part by its `uri`; Expo's, which replaces it by default, by its `bytes`.
  const part = { ...file, uri, bytes: () => new File(uri).bytes() };
  form.append(field, part as unknown as Blob);
}
