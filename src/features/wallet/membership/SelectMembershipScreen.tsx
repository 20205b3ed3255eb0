/*
 * Offers one card for each membership and a dialog that compares them. A single request fills
 * `info`, from which come the badges on the cards and both columns of the dialog; each card pushes
 * the perks page of its tier. `info` stays undefined until a reply has come, and every reader
 * allows for that, so navigation doesn't depend on the request. The dialog's visibility is kept in
 * this screen's state.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { MemberCard } from '@/assets/market/membership/MemberCard';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { colors } from '@/components/styles';
import {
  Arrow,
  CommonWithoutBottomLineNavBar,
  InitScreen,
  Text,
  TextButton,
  Touchable,
} from '@/components/uiKit';
import { getMembershipInfoAPI } from './api';
import { MembershipCompareDialog } from './MembershipCompareDialog';
import type { MembershipServiceInfo } from './types';

interface State {
  info?: MembershipServiceInfo;
  showDialog?: boolean;
}

/**
 * `as const` keeps the route names as literal types; without it they would widen to plain strings
 * and `navigation.push` could not tell which route is meant.
 */
const CARDS = {
  super: { route: 'SuperMember', badge: '已领取超级会员' },
  common: { route: 'CommonMember', badge: '已领取普通会员' },
} as const;

/** The choice between the two memberships. The cards work without the reply. */
export class SelectMembershipScreen extends InitScreen<'SelectMembership', State> {
  /**
   * Claimed marks belong to the user, so a change of the user's record runs `reInit` here, just as
   * it does on the opening screens.
   */
  override onMount() {
    this.listen('userInfoChange', this.reInit);
  }

  override getDataByApi() {
    return getMembershipInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<MembershipServiceInfo>) {
    return { info: data };
  }

  override rootStyle() {
    return styles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="会员领取" />;
  }

  /**
   * This replaces the whole body, not just the success body as the opening screens do, which keeps
   * the cards up after a failed load. Without `info` both comparisons with 1 give false, so no
   * badge is drawn.
   */
  override renderBody() {
    const { info } = this.state;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Choice tier="super" isClaimed={info?.superMembershipService === 1} />
        <Choice tier="common" isClaimed={info?.membershipService === 1} />
        <TextButton
          text="<点击查看会员权益对比>"
          style={styles.compare}
          onPress={() => this.setState({ showDialog: true })}
        />
      </ScrollView>
    );
  }

  /**
   * `showDialog` starts out undefined, which leaves the dialog hidden. Before a reply both columns
   * are undefined too, and the dialog can still be opened and closed.
   */
  override renderFloatViews() {
    const { info, showDialog } = this.state;
    return (
      <MembershipCompareDialog
        visible={showDialog}
        membershipComparisonAuth={info?.membershipComparisonAuth}
        superMembershipComparisonAuth={info?.superMembershipComparisonAuth}
        onCancel={() => this.setState({ showDialog: false })}
      />
    );
  }
}

/**
 * The badge informs but doesn't block: a claimed card is pressed like an unclaimed one and leads
 * to the same page, `CommonMember` for the tier `common`.
 */
function Choice({ tier, isClaimed }: { tier: Tier; isClaimed: boolean }) {
  const { route, badge } = CARDS[tier];
  const { ink } = TIERS[tier];
  return (
    <Touchable activeOpacity={0.85} onPress={() => navigation.push(route)}>
      <MemberCard tier={tier}>
        <Text style={[styles.link, { color: ink }]}>查看权益</Text>
        <Arrow size={14} color={ink} />
      </MemberCard>
      {isClaimed && <Text style={styles.badge}>{badge}</Text>}
    </Touchable>
  );
}

/**
 * `badge` is positioned absolutely, so a claimed card is no taller than an unclaimed one. Its
 * `overflow: 'hidden'` is needed for iOS to clip a text's background to the rounded corners.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  page: { gap: 20, padding: 20 },
  compare: { height: 44, alignSelf: 'center', fontSize: 14, color: colors.accentDeep },
  link: { fontSize: 13, fontWeight: '600' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 12,
    borderTopLeftRadius: 14,
    borderBottomRightRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
