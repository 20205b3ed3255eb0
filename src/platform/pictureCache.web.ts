import type { ImageProps } from 'expo-image';

const MOST_KEPT = 100;

/** A browser keeps a picture in memory only while some element holds it. The one shown longest ago comes first. */
const kept = new Map<string, HTMLImageElement>();

function keep(address: string) {
  const holder = kept.get(address) ?? Object.assign(new Image(), { src: address });
  kept.delete(address);
  kept.set(address, holder);
  const [oldest = ''] = kept.keys();
  if (kept.size > MOST_KEPT) kept.delete(oldest);
}

export function keptInMemory(address: string): Pick<ImageProps, 'cachePolicy' | 'onDisplay'> {
  return { onDisplay: () => keep(address) };
}
