/*
 * Builds the labelled numbers of a user, pairing them with the presses that open their screens.
 * The role picks the set: a tattooist gets popularity in third place, where others get the shops
 * they follow. Follower and post counts are prepared once and spread into either set under its own
 * label.
 */
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { openPopularity } from '@/app/host/hostPages';
import { countTrans } from '@/components/countFormat';

export interface Counter {
  label: string;
  value?: number | string;
  open: () => unknown;
}

/** The four numbers in the header. */
export function countersOf(user: UserInfo): Counter[] {
  // The list screen takes the id as text, so 7 is sent as '7'.
  const ownList = { userId: String(user.userId ?? ''), isMine: true };
  const followers = { value: user.follower_count, open: () => navigation.push('FollowerList', ownList) };
  const posts = { value: user.feed_count, open: () => navigation.push('UserFeeds') };

  if (isTattoo(user)) {
    return [
      { label: '关注', value: user.following_count, open: () => navigation.push('AttentionTab') },
      { label: '粉丝', ...followers },
      { label: '人气', value: countTrans(user.hot), open: openPopularity },
      { label: '动态', ...posts },
    ];
  }
  return [
    { label: '我的关注', value: user.following_count, open: () => navigation.push('FollowingList', ownList) },
    { label: '我的粉丝', ...followers },
    {
      label: '关注的店',
      value: user.followingCompanyNum,
      open: () => navigation.push('AttentionCompanyList'),
    },
    { label: '我的动态', ...posts },
  ];
}
