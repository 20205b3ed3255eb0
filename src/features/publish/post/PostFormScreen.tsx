import AtSign from 'lucide-react-native/icons/at-sign';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { isFollowingTattoos, type isFollowingTattoosByUserId } from '@/app/api/following';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { isOne, type Id } from '@/app/records/common';
import type { Topic } from '@/app/records/topic';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { toastError } from '@/app/toast';
import { PublishHeaderFormScreen } from '../PublishHeaderFormScreen';
import { FormChip } from './FormChip';

interface PostState {
  /** Empty while the text holds nothing but white space. */
  content: string;
  atUser?: UserInfo;
  isFollowTattooist: boolean;
}

/** What the mention picker is told that the form holds: it opens only while nobody is mentioned. */
export const NO_MENTIONS = '[]';

/** A form with a text, pictures and at most one mentioned tattooist. */
export abstract class PostFormScreen<
  Route extends RouteName,
  State extends object = object,
  BaseState extends object = object,
> extends PublishHeaderFormScreen<Route, State, PostState & BaseState> {
  _getIsFollowingTattoosApi(): typeof isFollowingTattoosByUserId {
    return isFollowingTattoos;
  }

  /** Whose follows decide about mentions, when not the signed-in user's. */
  _getUserId(): Id | undefined {
    return '';
  }

  _isTattooer() {
    return isTattoo(this.ownerInfo);
  }

  /** A yearly review that is due does not bar mentions. */
  _isNameApprove() {
    return this.ownerInfo.v === 1;
  }

  _toFollowingTattooList() {
    navigation.push('FollowingTattooList', { users: NO_MENTIONS });
  }

  /** The server lets the author of a post into its circle. */
  protected tellJoined(topic: Topic | undefined) {
    if (topic && !isOne(topic.favorite ?? topic.isFollow))
      EventBus.fire('CircleSquareRefresh', { topicId: topic.topicId, favorite: '1' });
  }

  override componentDidMount() {
    super.componentDidMount();
    this.listenOnTop('atUser', (users) => this.patchPost({ atUser: users?.[0] }));
    void this.checkFollows();
  }

  protected override getBaseState() {
    return { ...super.getBaseState(), content: '', isFollowTattooist: false };
  }

  protected get hasContent() {
    return this.state.content !== '' || this.pictures.length > 0;
  }

  /** Tells the user why the form stops, and answers false for `_validateData`. */
  protected refuse(reason: string) {
    toastError(reason);
    return false;
  }

  protected requireContent() {
    return this.hasContent || this.refuse('内容和图片不能都为空');
  }

  protected readonly contentChange = (text: string) => this.patchPost({ content: text.trim() ? text : '' });

  protected renderAtChip() {
    const { atUser } = this.state;
    return (
      <FormChip
        icon={atUser ? CircleCheck : AtSign}
        text={atUser ? atUser.nickname : '提到的纹身师'}
        chosen={!!atUser}
        clearLabel="移除提到的纹身师"
        onPress={this._onClickAtItem}
        onClear={() => this.patchPost({ atUser: undefined })}
      />
    );
  }

  private readonly _onClickAtItem = () => {
    if (this.state.atUser) return;
    if (this._isTattooer() && !this._isNameApprove()) this.refuse('您还没有通过实名认证，无法@纹身师');
    else if (this.state.isFollowTattooist) this._toFollowingTattooList();
    else this.refuse('只能@你已关注的纹身师哦！');
  };

  private async checkFollows() {
    const res = await this._getIsFollowingTattoosApi()(this._getUserId());
    if (res.isOk) this.patchPost({ isFollowTattooist: !!res.data.data?.isFollowTattooist });
  }

  private patchPost(patch: Partial<PostState>) {
    void this.setAsyncState(patch as State);
  }
}
