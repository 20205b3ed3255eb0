import { isFollowingTattoosByUserId } from '@/app/api/following';
import { publishReplaceFeedAPI } from '@/app/api/publishing';
import { parseJson } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { BasePublishFeedScreen } from './BasePublishFeedScreen';
import { NO_MENTIONS } from './PostFormScreen';

/** Staff publish in another user's name. */
export class ReplacePublishFeedScreen extends BasePublishFeedScreen {
  override _getIsFollowingTattoosApi() {
    return isFollowingTattoosByUserId;
  }

  override _getUserId() {
    return parseJson<UserInfo>(this.navigationParams.userInfo)?.userId;
  }

  override _isTattooer() {
    return true;
  }

  override _isNameApprove() {
    return true;
  }

  override _toTopic() {
    if (!this.state.topic) navigation.push('ReplaceSelectTopic', { userId: this._getUserId() });
  }

  override _toFollowingTattooList() {
    navigation.push('ReplaceFollowingTattooList', {
      users: NO_MENTIONS,
      userInfo: this.navigationParams.userInfo,
    });
  }

  override _getSubmitData(images?: string[]) {
    return { ...super._getSubmitData(images), userId: this._getUserId() };
  }

  override _getSubmitApi() {
    return publishReplaceFeedAPI;
  }

  override _submitSuccess() {
    this.countPostWithoutPhone();
    this.close();
  }
}
