/*
 * Builds the share, collect and delete-or-report entries of a post's pop-up menu from the request
 * that opened it. Pressing an entry closes the menu first; collecting, deleting and reporting then
 * have to pass the login check, while sharing does not. The collect label follows the toggle's
 * last answer for this same request, or else the flag on the post.
 */
import { useState } from 'react';
import { passesLogin } from '@/app/loginGate';
import { sameId } from '@/app/records/common';
import { useOwnerInfo } from '@/app/store/useAppState';
import { useOneAtATime } from '@/components/hooks';
import type { MenuEntry } from '@/components/menus/menuEntry';
import { toggleCollectByKind } from '../actions/collect';
import { useDeleteOwnFeed, type DeleteOrigin } from '../actions/remove';
import { reportFeed } from '../actions/report';
import { shareFeed } from '../actions/share';
import type { FeedMenuRequest } from './menuTypes';

export interface PopupMenuProps extends DeleteOrigin {
  visible?: boolean;
  params?: Partial<FeedMenuRequest>;
  onCancel: () => unknown;
}

/** The entries from which the pop-up menus of a post choose; nothing while the menu is hidden or has no post. */
export function usePopupEntries({ visible, params, onCancel, ...origin }: PopupMenuProps) {
  const viewer = useOwnerInfo();
  // Keeps the answer together with the request it belongs to, so a menu opened with another params
  // object falls back to that post's own `isFavorite` without a reset.
  const [collected, setCollected] = useState<{ params: typeof params; isFavorite: boolean }>();
  const deleteOwnFeed = useDeleteOwnFeed(origin);
  const collect = useOneAtATime(toggleCollectByKind, ({ _id }) => _id);
  const feed = params?.feed;
  // Has to stay below the hooks: React needs them called in the same order on each render, hidden
  // menu or not.
  if (!visible || !feed) return undefined;

  const isFavorite = collected?.params === params ? collected.isFavorite : feed.isFavorite;
  const toggleCollect = () =>
    collect({ ...feed, isFavorite }, (now) => {
      setCollected({ params, isFavorite: now });
      params.collect?.(now);
    });

  const entry = (title: string, action: () => unknown): MenuEntry => ({
    title,
    onPress: () => {
      onCancel();
      action();
    },
  });
  const memberEntry = (title: string, action: () => unknown) => entry(title, () => passesLogin() && action());

  return {
    share: entry('分享', () => shareFeed(feed)),
    collect: memberEntry(isFavorite ? '已收藏' : '收藏', toggleCollect),
    deleteOrReport: sameId(viewer.userId, feed.userInfo?.userId)
      ? memberEntry('删除', () => deleteOwnFeed(feed._id))
      : memberEntry('举报', () => reportFeed(feed)),
  };
}
