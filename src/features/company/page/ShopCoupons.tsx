/*
 * Renders a shop's coupon offers as a strip of tickets and lets the user claim them. A press on a
 * ticket's stub passes through the checks in `pressStub` before `claim` sends the request. After
 * an answer, `claim` fires an event and waits for the parent to reload `offers`, which is where
 * the received mark and the remaining count come from.
 */
import { StyleSheet, View } from 'react-native';
import type { CompanyActivityOffer } from '@/app/api/company';
import { EventBus } from '@/app/eventBus';
import { isReplyLost } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { useNav } from '@/app/navigation/ScreenNav';
import { bindPhoneByOneKeyLogin } from '@/app/phoneGate';
import { isOne, type Id } from '@/app/records/common';
import { isBindPhone, isTattoo } from '@/app/roles';
import { useAppState, useOwnerInfo } from '@/app/store/useAppState';
import { toastError, toastMessage } from '@/app/toast';
import { CouponTicket } from '@/assets/circle/CouponTicket';
import { useOneAtATime } from '@/components/hooks';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Strip, Text } from '@/components/uiKit';
import { getCoupons } from '@/features/coupon/api';
import { couponWording } from '@/features/coupon/couponWording';

interface Props {
  companyId: Id;
  offers?: CompanyActivityOffer[];
  /** Reloads `offers`. The claimed one is not claimed again until it has. */
  onClaimed: () => Promise<unknown>;
}

const GAP = 8;
const ROW_WIDTH = windowWidth - 2 * pageMargin2;

export function ShopCoupons({ companyId, offers = [], onClaimed }: Props) {
  const nav = useNav();
  const viewer = useOwnerInfo();
  // When `setting` exists it wins outright. A `setting` without `companyActivity` gives undefined
  // and hides the coupons, even if the outer object holds 1.
  const companyActivity = useAppState((app) => (app.setting ?? app).companyActivity);

  // The second argument keys the guard by `_id`, so a repeated press on the same offer is dropped
  // while its claim is running.
  const claim = useOneAtATime(
    async ({ activitiesId, _id }: CompanyActivityOffer) => {
      const res = await getCoupons({ companyId, activitiesId, regId: _id });
      if (!res.isOk) toastMessage(res);
      // Without a reply the outcome is unknown, so nothing is announced or reloaded. The ticket
      // stays claimable, and another press gets the server's answer.
      if (isReplyLost(res)) return;
      // After a refusal too: the user may hold it already, and others may have taken the last ones.
      EventBus.fire('couponClaimed');
      // Awaiting the reload keeps the guard closed until fresh offers are in, so a stale stub
      // can't send a second claim.
      await onClaimed();
    },
    ({ _id }) => _id,
  );

  // The order matters: login comes first, then the role, so a tattooist is refused before being
  // asked to bind a phone. A received coupon ignores the press. A user without a phone is sent to
  // bind one, and the claim is not resumed from here.
  function pressStub(offer: CompanyActivityOffer) {
    if (!passesLogin()) return;
    if (isTattoo(viewer)) return toastError('优惠红包仅限爱好者领取！');
    if (isOne(offer.received)) return;
    void (isBindPhone(viewer) ? claim(offer) : bindPhoneByOneKeyLogin(nav));
  }

  if (companyActivity !== 1 || offers.length === 0) return null;
  // From two offers on, tickets take half a row less half the gap: with a ROW_WIDTH of 340, (340 -
  // 8) / 2 = 166, so two tickets and the gap fill it exactly. Further ones continue along the
  // strip.
  const narrow = offers.length > 1;

  return (
    <Strip contentContainerStyle={styles.row}>
      {offers.map((offer, index) => {
        // Missing counts become 0, so the subtraction below can't yield NaN; 10 available and 4
        // received shows 剩6张.
        const { subtitle, availableNum = 0, receiveNum = 0 } = offer;
        const received = isOne(offer.received);
        return (
          <View key={index} style={{ width: narrow ? (ROW_WIDTH - GAP) / 2 : ROW_WIDTH }}>
            <CouponTicket
              received={received}
              narrow={narrow}
              action={received ? '  已领取' : '领取'}
              onStubPress={() => pressStub(offer)}
            >
              <Text numberOfLines={1} style={styles.offer}>
                {couponWording(offer).short}
              </Text>
              <View style={styles.notes}>
                {!!subtitle && (
                  <Text numberOfLines={1} style={[styles.note, styles.subtitle]}>
                    {subtitle}
                  </Text>
                )}
                <Text style={styles.note}>{`剩${availableNum - receiveNum}张`}</Text>
              </View>
            </CouponTicket>
          </View>
        );
      })}
    </Strip>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: pageMargin2 },
  offer: { fontSize: windowWidth < 360 ? 14 : 16, fontWeight: '700', color: colors.white },
  notes: { flexDirection: 'row', gap: 5 },
  note: { flexShrink: 0, fontSize: 10, color: colors.cream },
  subtitle: { flexShrink: 1 },
});
