/*
 * Holds the like, follow and report actions for sets and pictures, each behind the login check.
 * `toggle` builds the three switches from a pair of steps, so they share one order: check login,
 * send, report the new state, show the message.
 */
import type { ApiResponse } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { AccuseType } from '@/app/records/accuseTypes';
import type { Flag } from '@/app/records/common';
import { toast, toastFailure } from '@/app/toast';
import { deletePictureFollowPI, deletePictureLikeAPI, postPictureFollowAPI, postPictureLikeAPI } from './api';
import { deletePicturePicLikeAPI, postPicturePicLikeAPI } from './pictureApi';

type Step = [request: (_id: string) => Promise<ApiResponse>, message: string];

/** `onDone` keeps what the server holds now: a reload may fail, and the next tap would ask for the same again. */
function toggle(switchOn: Step, switchOff: Step) {
  // An undefined `isOn` counts as off: it sends the `switchOn` request and hands true to `onDone`.
  // A flag of 1 sends `switchOff` and hands over false.
  return async (_id: string, isOn: Flag | undefined, onDone: (isOn: boolean) => unknown) => {
    if (!passesLogin()) return;
    const [request, message] = isOn ? switchOff : switchOn;
    const res = await request(_id);
    // A failed request returns before `onDone`, so the caller's state stays as it was.
    if (!res.isOk) return toastFailure(res);
    onDone(!isOn);
    toast(message);
  };
}

export const toggleSetLike = toggle([postPictureLikeAPI, '点赞成功'], [deletePictureLikeAPI, '取消点赞']);

export const toggleSetFollow = toggle(
  [postPictureFollowAPI, '关注成功'],
  [deletePictureFollowPI, '取消关注'],
);

export const togglePictureLike = toggle(
  [postPicturePicLikeAPI, '点赞成功'],
  [deletePicturePicLikeAPI, '取消点赞'],
);

export function reportSet(pictureSetId: string) {
  if (passesLogin()) navigation.push('Accuse', { accuseType: AccuseType.pictureSet, pictureSetId });
}

export function reportPicture(pictureSetPicId: string) {
  if (passesLogin()) navigation.push('Accuse', { accuseType: AccuseType.pictureSetPic, pictureSetPicId });
}
