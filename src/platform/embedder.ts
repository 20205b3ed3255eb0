import type { ComponentType } from 'react';
import type { PhotoLibrary } from './photoLibrary';

/** What a page that embeds the layer supplies in place of a device. Only the `.web` files read it. */
export interface Embedder {
  os: 'ios' | 'android';
  /** Values for the settings, by variable name. They win over the build's environment. */
  settings: Record<string, string>;
  /** A host module by its name on this platform. */
  getModule(name: string): object | undefined;
  getView(name: string): ComponentType<never>;
  addListener(event: string, listener: (payload: unknown) => void): () => void;
  photoLibrary: PhotoLibrary;
  showSystemToast(text: string): void;
  registerRoot(name: string, getRoot: () => ComponentType<{ params?: unknown }>): void;
}

let current: Embedder | undefined;

export function setEmbedder(next: Embedder) {
  current = next;
}

export function embedder(): Embedder {
  if (!current) throw new Error('Call setEmbedder before starting the screen layer in a browser.');
  return current;
}
