import { getUserInfoInMine, type MineInfo } from '@/app/api/profile';
import { answerInTime } from '@/app/host/answerInTime';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { sales } from '@/app/host/sales';
import { UMSocial } from '@/app/host/UMSocial';
import { mapPayload } from '@/app/http/mapPayload';
import { isIOS } from '@/platform/os';
import type { HostCounts } from './rules';

export interface MinePage {
  info: MineInfo;
  showNoticePermission: boolean;
  isShowBindingWx: boolean;
}

const NOT_INSTALLED = 0;

/** The user's record, with the host's answers that decide two of the prompt cards. */
export async function loadMine() {
  const request = getUserInfoInMine();
  await request;
  // A prompt that the host cannot answer for is left out; the page still shows.
  const [wantsNotices, isInstallWx = NOT_INSTALLED] = await Promise.all([
    answerInTime(ReVoravaduz.isShowNoticePermission()),
    answerInTime(UMSocial.isWechatInstall()),
  ]);

  return mapPayload(request, (info): MinePage => ({
    info,
    showNoticePermission: isIOS ? wantsNotices === 'YES' : Boolean(wantsNotices),
    isShowBindingWx: isInstallWx !== NOT_INSTALLED && !info.userInfo?.isBindWx,
  }));
}

export async function readHostCounts(): Promise<HostCounts> {
  return {
    messageCount: await sales.getMessageCount(),
    orderCount: await sales.getOrderCount(),
    pictureSetCount: await sales.getPictureSetCount(),
  };
}
