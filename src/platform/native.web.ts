import type { ComponentType } from 'react';
import { embedder } from './embedder';

export function getNativeModule(name: string): object | undefined {
  return embedder().getModule(name);
}

export function getNativeView<Props extends object>(name: string): ComponentType<Props> {
  return embedder().getView(name) as ComponentType<Props>;
}

export function addNativeListener(_emitter: string, event: string, listener: (payload: unknown) => void) {
  return embedder().addListener(event, listener);
}

export function showSystemToast(text: string) {
  embedder().showSystemToast(text);
}

export function registerRoot(name: string, getRoot: () => ComponentType<{ params?: unknown }>) {
  embedder().registerRoot(name, getRoot);
}

export function settingOverrides(): Record<string, string> {
  return embedder().settings;
}
