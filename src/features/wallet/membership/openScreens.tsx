/*
 * Shows what a membership requires and opens it once the requirements are met. A shared base loads
 * `info`, draws the condition rows and handles the button, looking up everything that differs by
 * tier in `TERMS`; the super tier adds the shop's approval as a second row with its own flow. The
 * same getter colours the button and guards the request. After an opening the mark is written into
 * `info` locally, which turns the page to its opened state without another load.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { oneAtATime } from '@/app/oneAtATime';
import { renewOwnRecord } from '@/app/ownRecord';
import { toastError } from '@/app/toast';
import { MemberStateCard } from '@/assets/market/membership/MemberCard';
import type { Tier } from '@/assets/market/membership/tiers';
import { colors, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Divider,
  InitScreen,
  NavBar,
  PillButton,
  Text,
} from '@/components/uiKit';
import { canApply, isApproved } from '@/features/schedule/customers/approvalStates';
import { ShopApprovalFlow } from '@/features/schedule/customers/ShopApprovalFlow';
import { getMembershipInfoAPI, openCommonMemberAPI, openSuperMemberAPI } from './api';
import { ConditionRow } from './ConditionRow';
import type { MembershipServiceInfo } from './types';

interface State {
  info: MembershipServiceInfo;
}

/**
 * `approvals` names the fields of `info` that must all be approved, and `mark` the field that is 1
 * once the membership is open. `as const` keeps these as literal names, so they can index `info`
 * with its types intact.
 */
const TERMS = {
  super: {
    title: '超级会员开通条件',
    approvals: ['v', 'company_v'],
    mark: 'superMembershipService',
    send: openSuperMemberAPI,
  },
  common: {
    title: '普通会员开通条件',
    approvals: ['v'],
    mark: 'membershipService',
    send: openCommonMemberAPI,
  },
} as const;

/** A membership's conditions, as its own reply states them, and the button that opens it for free. */
abstract class OpenMemberScreen<Route extends RouteName> extends InitScreen<Route, State> {
  /**
   * A subclass field is assigned only after the base constructors have run, so nothing called from
   * a constructor may read this. Here it is read while rendering and on presses.
   */
  protected abstract readonly tier: Tier;

  /** The rows after the real-name approval. */
  renderFurtherConditions(): ReactNode {
    return null;
  }

  override getInitState(): State {
    return { info: {} };
  }

  override onMount() {
    this.listen('userInfoChange', this.reInit);
  }

  override getDataByApi() {
    return getMembershipInfoAPI();
  }

  /**
   * A reply without data becomes an empty object, the same as the initial state, so readers of
   * `info` need no guard.
   */
  override onRefreshSuccess({ data: info = {} }: Envelope<MembershipServiceInfo>) {
    return { info };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="会员开通" />;
  }

  override renderSuccessBody() {
    const { info } = this.state;
    const { title, mark } = TERMS[this.tier];
    const isOpen = info[mark] === 1;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <MemberStateCard tier={this.tier} isOpen={isOpen} />
        <View style={styles.conditions}>
          <Text style={styles.title}>{title}</Text>
          <ConditionRow label="1. 纹身师实名认证" state={info.v} onPress={this._goNameApprove} />
          {this.renderFurtherConditions()}
        </View>
        <PillButton
          text={isOpen ? '已开通' : '立即开通'}
          height={46}
          color={this.mayOpen ? colors.accent : colors.faint}
          style={styles.open}
          onPress={this._open}
        />
        <Text style={styles.service}>{`客服微信：${info.wxNum ?? ''}`}</Text>
      </ScrollView>
    );
  }

  /**
   * For the super tier, `v` 1 with `company_v` 0 fails `every`, so the button turns faint and a
   * press ends before any request. An opened membership fails on its mark.
   */
  private get mayOpen() {
    const { info } = this.state;
    const { approvals, mark } = TERMS[this.tier];
    return !info[mark] && approvals.every((approval) => isApproved(info[approval]));
  }

  /**
   * The row can be pressed in any state, but leads on only where `canApply` agrees: a missing
   * yearly review (2) does, an approval in review (-1) doesn't.
   */
  private readonly _goNameApprove = () => {
    if (canApply(this.state.info.v)) navigation.push('NameApprove');
  };

  /**
   * While one run is pending, further presses send nothing. `mayOpen` is checked inside the run,
   * so it judges the state at the time of the press and not that of the last render.
   */
  private readonly _open = oneAtATime(async () => {
    if (!this.mayOpen) return;
    const { send, mark } = TERMS[this.tier];
    const res = await send();
    if (!res.isOk) {
      // After a lost reply it may be open all the same, and each further attempt is refused.
      const present = await getMembershipInfoAPI({ isQuiet: true });
      // A failed check and a mark other than 1 both count as not opened. The state is left alone,
      // so the button stays ready for another try.
      if (!present.isOk || present.data.data?.[mark] !== 1) return toastError('开通失败，请重试');
    }
    // Deliberately not awaited: the page can show the opening without waiting for the user's
    // record.
    void renewOwnRecord();
    // `info` is read after the awaits, so a reload that came in meanwhile isn't overwritten by an
    // older copy. Awaiting the update inside the run keeps the next press out until the mark is
    // set and `mayOpen` refuses it.
    await this.setAsyncState({ info: { ...this.state.info, [mark]: 1 } });
  });
}

export class OpenCommonMemberScreen extends OpenMemberScreen<'OpenCommonMember'> {
  protected override readonly tier = 'common';
}

export class OpenSuperMemberScreen extends OpenMemberScreen<'OpenSuperMember'> {
  protected override readonly tier = 'super';

  /**
   * Links the row in the body to the flow among the float views: the row calls `start()`, and the
   * flow decides from the codes it was given. The optional call makes a press do nothing while the
   * flow isn't mounted.
   */
  private readonly shopApproval = createRef<ShopApprovalFlow>();

  override renderFurtherConditions() {
    return (
      <>
        <Divider />
        <ConditionRow
          label="2. 所在店铺营业认证"
          state={this.state.info.company_v}
          onPress={() => this.shopApproval.current?.start()}
        />
      </>
    );
  }

  override renderFloatViews() {
    const { v, company_v, company, wxNum } = this.state.info;
    return (
      <ShopApprovalFlow
        ref={this.shopApproval}
        v={v}
        company_v={company_v}
        company={company}
        kefuWX={wxNum}
      />
    );
  }
}

/**
 * `marginTop: 'auto'` pushes the service line to the bottom of a short page. That works only
 * because `flexGrow` stretches the content to the full height of the scroll view.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: pageMargin2, padding: pageMargin2, paddingBottom: 20 + NavBar.IphoneXTH },
  conditions: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.white },
  title: { marginTop: 16, marginBottom: 2, fontSize: 16, fontWeight: '600', color: colors.ink },
  open: { marginTop: 10 },
  service: { marginTop: 'auto', fontSize: 12, color: colors.muted, textAlign: 'center' },
});
