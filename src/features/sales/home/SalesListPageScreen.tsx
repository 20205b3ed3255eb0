/*
 * Shows the home page of the special offers, with one strip each for flash sales, one-off pictures
 * and group buys. A single request brings all three, and either change event runs it again through
 * `reInit`. Over the strips float a publish button for tattooists or a disclaimer for everybody
 * else, and a loading cover.
 */
import { StyleSheet } from 'react-native';
import { getSalesListPage, type SalesHome } from '@/app/api/specialOffers';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';
import { SpecialType } from '@/app/records/specialTattoo';
import { isTattoo } from '@/app/roles';
import { FIRST_ALERT_SPECIAL_TATTOO } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { toastFailure } from '@/app/toast';
import { PublishButton } from '@/assets/brand/PublishButton';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { BlackCommonNavBar, Body, Loading, NavBar, Touchable } from '@/components/uiKit';
import { SalesDisclaimerDialog } from '../components/notices';
import { KindStrip } from './KindStrip';

/** The first offers of each kind. */
export class SalesListPageScreen extends RecordScreen<'SalesListPage', SalesHome> {
  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="特价纹身" />;
  }

  override getDataByApi() {
    return getSalesListPage();
  }

  /**
   * The toast is the only word of the failure, and the base class gets an empty object back. After
   * a failed first load the loading cover must go, and a later change event can still fill the
   * page.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  /**
   * A field that is missing from the answer reaches its strip as undefined, which then draws its
   * heading with a count of 0 and no cards. The order of the strips is fixed here, not by the
   * server.
   */
  override renderRecord({ secKill, onePicture, groupBuying }: SalesHome) {
    return (
      <Body contentContainerStyle={styles.strips}>
        <KindStrip kind={SpecialType.flashSale} offers={secKill} />
        <KindStrip kind={SpecialType.oneOff} offers={onePicture} />
        <KindStrip kind={SpecialType.groupBuy} offers={groupBuying} />
      </Body>
    );
  }

  override renderFloatViews() {
    // These views don't depend on the record, so the button or the disclaimer can appear while the
    // offers are still loading or after they failed.
    return (
      <>
        {isTattoo(this.ownerInfo) ? (
          <Touchable
            accessibilityLabel="发布特价纹身"
            style={styles.publish}
            onPress={() => navigation.push('SalesSelectList')}
          >
            <PublishButton />
          </Touchable>
        ) : (
          <Disclaimer userId={this.ownerInfo.userId} />
        )}
        <Loading visible={this.state.initiateState === 0} />
      </>
    );
  }
}

/**
 * The acknowledgement is kept per user: user 42 gets the key ending in `42`, and anyone without an
 * id shares the one ending in `tourist`. Dismissing it on one account therefore doesn't hide it
 * for another.
 */
function Disclaimer({ userId }: { userId?: Id }) {
  // Without an ending the key would be that of the contest's rules.
  const { visible, dismiss } = useUntilDismissed(`${FIRST_ALERT_SPECIAL_TATTOO}${userId || 'tourist'}`);
  return <SalesDisclaimerDialog visible={visible} onCancel={dismiss} />;
}

const styles = StyleSheet.create({
  strips: { gap: 10, paddingBottom: 10 + NavBar.IphoneXTH },
  publish: { position: 'absolute', right: 12, bottom: 24 + NavBar.IphoneXTH },
});
