import type { ApiResponse } from '@/app/http/response';
import type { Flag } from '@/app/records/common';
import type { PictureEntry } from '@/app/upload/pictures';
import type { VideoEntry } from '@/app/upload/videos';
import type { StepType, WorkVoteStep } from '../types';
import {
  getWorkVoteWorkAfterAPI,
  getWorkVoteWorkBeforeAPI,
  getWorkVoteWorkFilmingAPI,
  postWorkVoteWorkAfterAPI,
  postWorkVoteWorkBeforeAPI,
  postWorkVoteWorkFilmingAPI,
  type SavedStep,
} from '../workVoteApi';

export interface StepParams {
  /** The entry. */
  _id?: string;
  title?: string;
  /** The step has been saved before. */
  isUpload?: Flag;
  workCommit?: Flag;
  /** The group's. */
  type?: number;
  /** Openers send it; no form reads it. */
  index?: number;
}

export interface StepContent {
  photoList: PictureEntry[];
  videoList: VideoEntry[];
  description: string;
}

/** All that tells the form of one step from the others. */
export interface StepForm {
  step: StepType;
  read: (_id?: string) => Promise<ApiResponse<WorkVoteStep>>;
  save: (step: SavedStep) => Promise<ApiResponse>;
  photoHeading: string;
  photoNote?: string;
  maxPhotos: number;
  videoHeading: string;
  videoNote?: string;
  maxVideos: number;
  placeholder: string;
  needsText?: boolean;
  /** The first photo is marked as the cover. */
  hasCover?: boolean;
  /** The creative sources, of which one must be chosen. */
  sources?: number[];
  /** Follows the position of a video that the host has refused. */
  videoRefusal?: string;
}

export const MODEL_FORM: StepForm = {
  step: 'workBefore',
  read: getWorkVoteWorkBeforeAPI,
  save: postWorkVoteWorkBeforeAPI,
  photoHeading: '上传照片',
  photoNote: '该照片将用于确认作品真实完成进度',
  maxPhotos: 1,
  videoHeading: '视频展示',
  videoNote: '请确保视频可辨识模特并包含被纹身部位，仅用于大赛审核。时长5～15s',
  maxVideos: 1,
  placeholder: '添加文字描述...（选填）',
  videoRefusal: '上传失败，请重试或者查看网络',
};

export const processForm = (isTattoo: boolean): StepForm => ({
  step: 'workFilming',
  read: getWorkVoteWorkFilmingAPI,
  save: postWorkVoteWorkFilmingAPI,
  photoHeading: isTattoo ? '上传纹身过程照片' : '上传创作过程照片',
  maxPhotos: 9,
  videoHeading: isTattoo ? '纹身过程视频' : '创作过程视频',
  videoNote: '时长5～15s，至少上传一个',
  maxVideos: 9,
  placeholder: isTattoo ? '添加文字描述...（如：打雾过程等）' : '添加文字描述...（如：创作过程等）',
  needsText: true,
});

export const finishedForm = (isTattoo: boolean): StepForm => ({
  step: 'workAfter',
  read: getWorkVoteWorkAfterAPI,
  save: postWorkVoteWorkAfterAPI,
  photoHeading: isTattoo ? '上传成品照片' : '上传手稿作品照片',
  maxPhotos: 9,
  videoHeading: isTattoo ? '上传成品视频' : '上传手稿作品视频',
  maxVideos: 1,
  placeholder: '添加文字描述...（比如设计理念等等）',
  needsText: true,
  hasCover: true,
  sources: isTattoo ? [1, 2, 3] : [1, 2],
});

/** What the form still lacks, in the user's words. */
export function stepGap(form: StepForm, content: StepContent & { source?: number }) {
  if (form.needsText && !content.description) return '请填写文字描述';
  if (content.photoList.length === 0) return '请填加照片';
  if (content.videoList.length === 0) return '请填加视频';
  return form.sources && !content.source ? '请选择创意来源' : undefined;
}

const sameEntries = (a: unknown[], b: unknown[]) =>
  a.length === b.length && a.every((entry, index) => entry === b[index]);

export const isUnchanged = (now: StepContent, before: StepContent) =>
  now.description === before.description &&
  sameEntries(now.photoList, before.photoList) &&
  sameEntries(now.videoList, before.videoList);
