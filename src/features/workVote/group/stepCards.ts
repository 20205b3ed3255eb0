import { GroupType, type WorkVoteDetail } from '../types';

export interface StepCardInfo {
  index: number;
  route: 'WorkVoteUpload' | 'WorkVoteUploadNext' | 'WorkVoteUploadEnd';
  title: string;
  hint: string;
  isOpen: boolean;
  isSaved?: boolean;
  cover?: string;
}

/** An entry's steps. Each opens once the one before it is saved; a manuscript has no model, and so no first step. */
export function stepCards(group: WorkVoteDetail): StepCardInfo[] {
  const isTattoo = group.type === GroupType.tattoo;
  const hint = '至少上传1张照片、1段视频';
  const cards: StepCardInfo[] = [
    {
      index: 1,
      route: 'WorkVoteUpload',
      title: '模特照片',
      hint: '上传1张照片、1段视频',
      isOpen: true,
      isSaved: group.workBefore,
      cover: group.workBeforeBgImg,
    },
    {
      index: 2,
      route: 'WorkVoteUploadNext',
      title: isTattoo ? '纹身过程花絮' : '手稿创作花絮',
      hint,
      isOpen: !isTattoo || !!group.workBefore,
      isSaved: group.workFilming,
      cover: group.workFilmingBgImg,
    },
    {
      index: 3,
      route: 'WorkVoteUploadEnd',
      title: isTattoo ? '纹身成品' : '手稿成品',
      hint,
      isOpen: !!group.workFilming,
      isSaved: group.workAfter,
      cover: group.workAfterBgImg,
    },
  ];
  return isTattoo ? cards : cards.slice(1);
}
