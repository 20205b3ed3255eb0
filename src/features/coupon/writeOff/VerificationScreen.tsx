/*
 * Confirms a finished write-off, with a success mark over the card of the coupon. It asks the
 * server for nothing: the coupon arrives as JSON text in the route's `data`, put there by
 * `writeOffScans`.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { parseRecord } from '@/app/json';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { Screen, Text } from '@/components/uiKit';
import { WriteOffRecordCard } from '../records/recordCards';
import type { UserStoreCoupon } from '../types';

/** Follows a successful write-off. */
export class VerificationScreen extends Screen<'Verification'> {
  /**
   * Parsed once per screen, so each render hands the card the same object. When the server's
   * answer held no coupon, the text is '{}' and the card has to do with an empty record.
   */
  private readonly coupon = parseRecord<UserStoreCoupon>(this.navigationParams.data);

  override getHeaderProps() {
    return { back: true, style: styles.bar };
  }

  override renderBody() {
    return (
      <>
        <View style={[commonStyles.center, styles.success]}>
          <CircleCheck size={68} color={colors.white} fill={colors.green} strokeWidth={1.6} />
          <Text style={styles.title}>优惠劵使用成功</Text>
        </View>
        <WriteOffRecordCard withoutCode data={this.coupon} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: pageBgColor },
  success: { gap: 12, paddingTop: 44, paddingBottom: 24 },
  title: { fontSize: 19, fontWeight: 'bold', color: colors.ink },
});
