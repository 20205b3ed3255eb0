/*
 * Shows one held coupon with its rules, the general cautions and a button that opens the code
 * dialog. The coupon arrives as JSON text in the navigation parameters and is parsed once into the
 * state, so the page shows it as it was when the card was tapped. If the text yields no record,
 * only the cautions remain.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isRecord, parseJson } from '@/app/json';
import { colors } from '@/components/styles';
import { NavBar, PillButton, Screen, Text } from '@/components/uiKit';
import { CAUTIONS } from '../couponWording';
import { Heading, Section } from '../components/activitySections';
import { Ticket } from '../components/Ticket';
import type { UserStoreCoupon } from '../types';
import { CouponCodeDialog } from './CouponCodeDialog';
import { BigFigure, ShopLines, Validity } from './couponParts';

type State = { item?: UserStoreCoupon; showAlert: boolean };

/**
 * Checks for an array at run time, whatever the type says, so a missing or malformed list gives no
 * bullets instead of an error. An empty entry gives a bare bullet. The index can serve as the key
 * because the lines are not reordered.
 */
function Bullets({ lines }: { lines?: string[] }) {
  return (
    <View style={styles.bullets}>
      {Array.isArray(lines) &&
        lines.map((line, index) => <Text key={index} style={styles.bullet}>{`• ${line ?? ''}`}</Text>)}
    </View>
  );
}

export class CouponsDetailScreen extends Screen<'CouponsDetail', State> {
  override getInitState(): State {
    // Reverses the `JSON.stringify` in `NotUsedCouponCard`; the two must change together.
    const item = parseJson(this.navigationParams.item);
    return { item: isRecord(item) ? item : undefined, showAlert: false };
  }

  override getHeaderProps() {
    return { title: '优惠劵详情', back: true };
  }

  override renderBody() {
    const { item } = this.state;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {item && (
          <>
            <Ticket stub={<Validity item={item} until=" 至 " />}>
              <ShopLines item={item} lead="请到" fontSize={16} />
              <BigFigure item={item} />
            </Ticket>
            <Section heading={<Heading title="使用须知" />}>
              <Bullets lines={item.useContent} />
              <PillButton
                text="立即使用"
                height={44}
                color={colors.red}
                style={styles.use}
                onPress={() => this.setState({ showAlert: true })}
              />
            </Section>
          </>
        )}
        <Section heading={<Heading title="注意事项" />}>
          <Bullets lines={CAUTIONS} />
        </Section>
      </ScrollView>
    );
  }

  /**
   * The dialog is mounted even without a coupon, hence the default `{}`. It stays hidden then,
   * because the button that sets `showAlert` is drawn only with an item.
   */
  override renderFloatViews() {
    const { item = {}, showAlert } = this.state;
    return (
      <CouponCodeDialog
        item={item}
        visible={showAlert}
        closeAction={() => this.setState({ showAlert: false })}
      />
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 + NavBar.IphoneXTH },
  bullets: { gap: 8 },
  bullet: { fontSize: 13, lineHeight: 21, color: colors.secondary },
  use: { marginTop: 18, marginBottom: 4 },
});
