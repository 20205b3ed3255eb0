/*
 * Loads one consultation and shows it with its offers, while the viewer's role decides which
 * actions stand on the card. A single `overlay` name in the state drives the menu, the cards and
 * the dialogs, so opening one replaces another; only the sent tip has its own flag. A press leads
 * to an overlay, to a pushed page or to a request. Ending the consultation sends the request,
 * tells other screens by an event and then closes. The learner's own copy is a subclass that flips
 * one flag.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { AccuseType } from '@/app/records/accuseTypes';
import { sameId } from '@/app/records/common';
import { isGM, isTattoo } from '@/app/roles';
import { toastError, toastFailure } from '@/app/toast';
import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { colors, pageMargin2 } from '@/components/styles';
import {
  ArrowLink,
  CommonWithoutBottomLineNavBar,
  Dialog,
  EventBus,
  InitScreen,
  NavBar,
} from '@/components/uiKit';
import { ManageEntry } from '@/components/widgets/ManageEntry';
import { postDeleted } from '@/features/feed/actions/remove';
import { deleteCultivation, getConsultDetail, getCultivationContact, putCultivationClose } from '../api';
import { LearnerFacts, LearnerHeader } from '../components/consultSections';
import { PlaceLine } from '../components/PlaceLine';
import { SignedOnlyDialog } from '../components/SignedOnlyDialog';
import { VIEWS_USED_UP } from '../texts';
import { WxLimit, type CultivationContact, type CultivationDetail } from '../types';
import { ManageBubble, openTrainingHome, Operations, OwnerRow } from './actionRows';
import { isFull, reportText, sendObstacle } from './consultRules';
import { PublishFirstCard, SentTip, WeChatCard } from './notices';
import { OfferList } from './OfferList';

type OverlayName =
  'ownerMenu' | 'institutionsOnly' | 'publishFirst' | 'weChat' | 'signing' | 'manage' | 'confirmDelete';

interface State {
  detail?: CultivationDetail;
  /**
   * Undefined while none is open.
   */
  overlay?: OverlayName;
  /**
   * Stays in the state after its card closes, until the next successful view replaces it.
   */
  contact?: CultivationContact;
  showsSentTip?: boolean;
}

/** A learner's consultation with the offers that it has drawn. */
export class ConsultingDetailScreen extends InitScreen<'ConsultingDetail', State> {
  /** The copy for the learner's own list shows the age to all, has no staff tools, and says less about offers. */
  protected readonly isOwnCopy: boolean = false;

  private readonly scroller = createRef<ScrollView>();

  /**
   * The event has two listeners: one loads the page again, the other shows the tip. The filter
   * lets through an event without an id or with the id of the loaded consultation, so an offer
   * sent to another learner raises no tip here.
   */
  override onMount() {
    this.listen('EVENT_STUDENT_CHOOSE', this.reInit);
    this.listenOnTop(
      'EVENT_STUDENT_CHOOSE',
      () => {
        // The own copy goes back to the top as well, but gets no tip.
        this.scroller.current?.scrollTo({ y: 0, animated: false });
        this.setState({ showsSentTip: !this.isOwnCopy });
      },
      (_id) => !_id || _id === this.state.detail?._id,
    );
  }

  override getDataByApi() {
    return getConsultDetail({ _id: this.navigationParams._id });
  }

  /**
   * The envelope's `data` becomes `state.detail`, from which the body, `isAuthor`, `target` and
   * the filter for the sent tip all work.
   */
  override onRefreshSuccess({ data }: Envelope<CultivationDetail>) {
    return { detail: data };
  }

  override renderHeader() {
    // For anyone but the author `menu` is false, and spreading false adds no props, so the header
    // keeps just its title and back button.
    const menu = this.isAuthor && {
      rightLabel: '更多',
      renderRightView: () => <Ellipsis size={22} color={colors.ink} />,
      rightEvent: () => this.showOverlay('ownerMenu'),
    };
    return (
      <CommonWithoutBottomLineNavBar back title={this.isOwnCopy ? '发布详情' : '学纹身详情'} {...menu} />
    );
  }

  /**
   * Both lists may be missing or empty, in which case they draw nothing, so they need no check
   * here. The link to more posts appears only when `isFull` holds.
   */
  override renderSuccessBody() {
    const { detail } = this.state;
    if (!detail) return null;
    const showsRegion = !this.isOwnCopy;
    return (
      <ScrollView ref={this.scroller} contentContainerStyle={styles.content}>
        {this.renderTopCard(detail)}
        <OfferList offers={detail.recruitReplyList} noun="个纹身店留下了收徒信息" showsRegion={showsRegion} />
        <OfferList offers={detail.classReplyList} noun="个培训班提供了招生信息" showsRegion={showsRegion} />
        {isFull(detail) && (
          <ArrowLink
            text="查看更多招生收徒信息"
            fontSize={13}
            style={styles.more}
            onPress={openTrainingHome}
          />
        )}
      </ScrollView>
    );
  }

  override renderFloatViews() {
    const { overlay, contact, showsSentTip } = this.state;
    // Ties a dialog to its name: `propsOf('weChat')` is visible only while `overlay` is 'weChat'.
    // Dialogs and cards stay in the tree and are switched by `visible`, whereas the owner's menu
    // and the sent tip are put in only when needed.
    const propsOf = (name: OverlayName) => ({ visible: overlay === name, onCancel: this._closeOverlay });
    return (
      <>
        {overlay === 'ownerMenu' && (
          <BubbleMenu
            pageY={NavBar.statusBarH + 10}
            entries={[{ title: '删除', onPress: this._delete }]}
            onCancel={this._closeOverlay}
          />
        )}
        <Dialog
          {...propsOf('institutionsOnly')}
          content={'只有签约培训机构\n可查看咨询者微信'}
          confirmText="招生入驻"
          onConfirm={this._explainJoining}
        />
        <PublishFirstCard {...propsOf('publishFirst')} onPublish={this._publishAdmission} />
        <WeChatCard {...propsOf('weChat')} contact={contact} />
        <SignedOnlyDialog {...propsOf('signing')} onConfirm={() => navigation.push('SignTattoo')} />
        <Dialog {...propsOf('confirmDelete')} content="是否删除此条信息？" onConfirm={this._delete} />
        {showsSentTip && <SentTip onDismiss={() => this.setState({ showsSentTip: false })} />}
      </>
    );
  }

  /**
   * The author gets a row for closing the consultation, and anyone else the place and time. A
   * tattooist who is not the author also gets the operations. Moderator tools come on top of
   * these, but not on the own copy, where `isModerator` is false even for staff and the age shows
   * to all. The manage bubble is drawn inside the card and so scrolls with it.
   */
  private renderTopCard(detail: CultivationDetail) {
    const isModerator = !this.isOwnCopy && isGM(this.ownerInfo);
    return (
      <View style={styles.card}>
        <LearnerHeader item={detail} opensProfile={isModerator}>
          {isModerator && <ManageEntry onPress={() => this.showOverlay('manage')} />}
        </LearnerHeader>
        <LearnerFacts item={detail} showAge={isModerator || this.isOwnCopy} />
        {this.isAuthor ? (
          <OwnerRow detail={detail} onClose={this._closeConsultation} />
        ) : (
          <PlaceLine place={detail.userInfo} time={detail.created} />
        )}
        {!this.isAuthor && isTattoo(this.ownerInfo) && (
          <Operations
            detail={detail}
            onViewWeChat={this._viewWeChat}
            onSend={() => this.send(detail)}
            onReport={() => report(detail)}
          />
        )}
        {this.state.overlay === 'manage' && (
          <ManageBubble onPress={() => this.showOverlay('confirmDelete')} />
        )}
      </View>
    );
  }

  private get isAuthor() {
    return sameId(this.ownerInfo.userId, this.state.detail?.userInfo?.userId);
  }

  /**
   * Takes the id from the loaded detail and not from the route, at the moment a request is made.
   */
  private get target() {
    return { _id: this.state.detail?._id };
  }

  /**
   * Replaces whatever was open: a press on the manage bubble turns 'manage' into 'confirmDelete',
   * so the bubble goes without being closed separately.
   */
  private showOverlay(overlay: OverlayName) {
    this.setState({ overlay });
  }

  /**
   * An obstacle is itself the name of the overlay that explains it, so `sendObstacle` may return
   * only names from `OverlayName`. The user travels as JSON text; the fallback `{}` matters
   * because `JSON.stringify(undefined)` gives no text at all.
   */
  private send(detail: CultivationDetail) {
    const obstacle = sendObstacle(detail, this.ownerInfo);
    if (obstacle) return this.showOverlay(obstacle);
    navigation.push('StudentsChoose', {
      cultivationId: detail._id,
      userInfo: JSON.stringify(detail.userInfo ?? {}),
    });
  }

  private readonly _closeOverlay = () => this.setState({ overlay: undefined });

  /**
   * A second tap during the request asks for nothing more. A missing `wxLimit` counts as no limit,
   * so a contact with just `wxNum` opens the card; 1 leads to the dialog for institutions and 2 to
   * a toast. An unknown code does nothing.
   */
  private readonly _viewWeChat = oneAtATime(async () => {
    const res = await getCultivationContact(this.target);
    if (!res.isOk) return toastFailure(res);
    const contact = res.data.data;
    const limit = Number(contact?.wxLimit ?? WxLimit.none);
    // Contact and overlay are set together, so that the card never opens on the contact of an
    // earlier view.
    if (limit === WxLimit.none) this.setState({ contact, overlay: 'weChat' });
    else if (limit === WxLimit.institutionsOnly) this.showOverlay('institutionsOnly');
    else if (limit === WxLimit.usedUp) toastError(VIEWS_USED_UP);
  });

  /**
   * On the own copy the dialog is left open, so it is still there on the way back from the pushed
   * page.
   */
  private readonly _explainJoining = () => {
    if (!this.isOwnCopy) this._closeOverlay();
    navigation.push('RecruitStudentExplain');
  };

  private readonly _publishAdmission = () => {
    this._closeOverlay();
    navigation.push('AdmissionType');
  };

  /**
   * Closing and deleting share this path, and two quick taps send one request. The order counts: a
   * failure toasts and returns, with no event and the page still open. Only after success are the
   * others told and the page closed.
   */
  private readonly _end = this.nav.sendAndLeave(
    async (
      request: (target: { _id?: string }) => Promise<ApiResponse>,
      event: 'EVENT_CULTIVATION_CLOSE' | 'deleteConsulting',
    ) => {
      // Read once before the wait, so that `postDeleted` gets the very id that was sent, even if
      // the detail changes meanwhile.
      const { _id } = this.target;
      const res = await request({ _id });
      if (!res.isOk) return toastFailure(res);
      // A closed consultation is not a deleted one, so `postDeleted` runs for a deletion alone.
      if (_id && event === 'deleteConsulting') postDeleted(_id);
      EventBus.fire(event);
      this.close();
    },
  );

  private readonly _closeConsultation = () => this._end(putCultivationClose, 'EVENT_CULTIVATION_CLOSE');

  /**
   * Serves the author's menu, which deletes at once, and the dialog that staff must confirm. The
   * overlay goes first, so a failed request leaves the plain page with a toast.
   */
  private readonly _delete = () => {
    this._closeOverlay();
    return this._end(deleteCultivation, 'deleteConsulting');
  };
}

/**
 * The flag turns true only after the base constructor has run. The base class must therefore read
 * it while rendering or handling an event, not in a field initialiser.
 */
export class TouristReleaseDetailScreen extends ConsultingDetailScreen {
  protected override readonly isOwnCopy = true;
}

/**
 * The consultation's id travels as `feedId`; `accuseType` tells what kind of record it belongs to.
 */
function report(detail: CultivationDetail) {
  navigation.push('Accuse', {
    accuseType: AccuseType.learnerConsultation,
    userId: detail.userInfo?.userId,
    content: reportText(detail),
    feedId: detail._id,
  });
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 + NavBar.IphoneXTH },
  card: { gap: 14, padding: pageMargin2, backgroundColor: colors.white },
  more: { alignSelf: 'center', marginTop: 22 },
});
