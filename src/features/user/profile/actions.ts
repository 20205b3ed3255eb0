import { UMSocial } from '@/app/host/UMSocial';
import { portfolioLink } from '@/app/links';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';

export function chatWith({ userId, nickname }: UserInfo) {
  if (!passesLogin()) return;
  if (sameId(userId, getOwnerInfo().userId)) toastError('不能跟自己私聊哦～');
  else navigation.push('Chat', { userId: String(userId ?? ''), nickname });
}

export function sharePortfolio({ userId, nickname = '', avatar }: UserInfo) {
  void UMSocial.shareWeb({
    title: `${nickname}的纹身作品集`,
    desc: '我的作品都在里面，快来看看吧！',
    img_url: avatar,
    link_url: portfolioLink(userId),
  });
}
