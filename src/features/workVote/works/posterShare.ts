import type { ShareRecord } from '@/app/host/UMSocial';
import { settings } from '@/app/settings/settings';
import { imageCut } from '@/components/format';
import type { VotePoster } from '../voteTypes';

/** An entry's page on the voting web server. */
export const votingPage = (_id = '') => `${settings.voteWebUrl}/vote#/detail/${_id}`;

export const posterPicture = ({ feed }: VotePoster) => feed?.[0]?.image_urls?.[0];

export function shareOf(poster: VotePoster): ShareRecord {
  const { _id, enrollInfo, identifier = '', workVoteYear = '', workVoteSe = '' } = poster;
  const picture = posterPicture(poster);
  return {
    title: `我是${enrollInfo?.name ?? ''}，编号${identifier}，正在参加“Vantero”纹身艺术大赛，点击查看我的作品。`,
    desc: `${workVoteYear}Vantero第${workVoteSe}届全国纹身艺术大赛开始啦！速度围观吧！`,
    img_url: picture && imageCut(picture, { width: 30, height: 30 }),
    link_url: votingPage(_id),
  };
}
