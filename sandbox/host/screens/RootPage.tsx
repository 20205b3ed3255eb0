import { createElement, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { StandInHost } from '../createHost';
import { useHost } from '../HostContext';
import { safeArea } from '../look';
import { CONVERSATION_PAGE, ConversationPage } from './ConversationPage';
import { HOST_MENU, HostMenu } from './HostMenu';
import { LessonPlayer } from './LessonPlayer';
import { MESSAGE_CENTRE, MessageCentre } from './MessageCentre';
import { PlainPage } from './PlainPage';
import { VideoPage } from './VideoPage';
import { RootBoundary } from './RootBoundary';

interface Props {
  name: string;
  params?: unknown;
  shown: boolean;
  isTab?: boolean;
}

/** What the host tells a route each time that it comes into view. */
const ON_APPEAR: Record<string, (host: StandInHost, isTab: boolean) => void> = {
  RNHome(host) {
    host.emit('getAndPostFeedIds');
  },
  RNMine(host, isTab) {
    if (host.core.os === 'ios' || isTab) host.fire('MineReload');
  },
  MarketHome(host, isTab) {
    if (isTab) host.fire('MarketTabChangeWillAppear');
  },
};

/** What iOS emits each time that a route is covered. */
const DISAPPEAR_EVENTS: Record<string, string> = {
  PlayVideo: 'PlayVideoDisappear',
  PlayVideoDetail: 'PlayVideoDetailDisappear',
};

/** Routes without a bar of their own, which a host places below its status bar. */
const BARLESS = ['CircleLeast', 'CircleHot', 'CircleNice', 'CircleAttention', 'FollowingUserList'];

/** Mounts the layer's root of that name, or a plain page when the layer has none. */
export function RootPage({ name, params, shown, isTab = false }: Props) {
  const host = useHost();
  // One element for good: covering a root or opening another never redraws it.
  const [page] = useState(() => {
    if (name === HOST_MENU) return <HostMenu />;
    if (name === MESSAGE_CENTRE) return <MessageCentre />;
    if (name === CONVERSATION_PAGE) return <ConversationPage />;
    if (name === 'CourseDetail') return <LessonPlayer params={params} />;
    if (name === 'showNativeVideo') return <VideoPage params={params} />;
    const Root = host.core.screens.roots.get(name)?.();
    return Root ? (
      createElement(Root, params === undefined ? {} : { params })
    ) : (
      <PlainPage name={name} params={params} />
    );
  });

  const wasShown = useRef(false);
  useEffect(() => {
    // A tab appears, and tells so, before its root has mounted: the first time nobody hears it.
    if (shown && (wasShown.current || !isTab)) ON_APPEAR[name]?.(host, isTab);
    else if (!shown && host.core.os === 'ios' && DISAPPEAR_EVENTS[name]) host.emit(DISAPPEAR_EVENTS[name]);
    wasShown.current ||= shown;
  }, [host, name, shown, isTab]);

  const root = <RootBoundary>{page}</RootBoundary>;
  return BARLESS.includes(name) ? <View style={{ flex: 1, paddingTop: safeArea().top }}>{root}</View> : root;
}
