import { createElement, useEffect, useState } from 'react';
import type { StandInHost } from '../createHost';
import { useHost } from '../HostContext';
import { PlainPage } from './PlainPage';
import { RootBoundary } from './RootBoundary';

interface Props {
  name: string;
  params?: unknown;
  shown: boolean;
}

/** What the host tells a route each time that it comes into view. */
const ON_APPEAR: Record<string, (host: StandInHost) => void> = {
  RNHome(host) {
    host.emit('getAndPostFeedIds');
  },
  RNMine(host) {
    if (host.core.os === 'ios') host.fire('MineReload');
  },
};

/** What iOS emits each time that a route is covered. */
const DISAPPEAR_EVENTS: Record<string, string> = {
  PlayVideo: 'PlayVideoDisappear',
  PlayVideoDetail: 'PlayVideoDetailDisappear',
};

/** Mounts the layer's root of that name, or a plain page when the layer has none. */
export function RootPage({ name, params, shown }: Props) {
  const host = useHost();
  // One element for good: covering a root or opening another never redraws it.
  const [page] = useState(() => {
    const Root = host.core.screens.roots.get(name)?.();
    return Root ? (
      createElement(Root, params === undefined ? {} : { params })
    ) : (
      <PlainPage name={name} params={params} />
    );
  });

  useEffect(() => {
    if (shown) ON_APPEAR[name]?.(host);
    else if (host.core.os === 'ios' && DISAPPEAR_EVENTS[name]) host.emit(DISAPPEAR_EVENTS[name]);
  }, [host, name, shown]);

  return <RootBoundary>{page}</RootBoundary>;
}
