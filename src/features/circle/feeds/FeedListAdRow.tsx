/*
 * Draws one ad row through the native view of the provider numbered in open. Providers 1 and 2
 * have their own views; other values leave the row empty but for its bottom band.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RCTAdUpTextDownImageView, RCTGDTAdUpTextDownImageView } from '@/app/host/views';
import { scaled, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';

type Props = {
  /** The provider. */
  open?: number;
  eventName?: string;
  /**
   * The ad's place in the list, handed to the native view. FeedsWithAdScreen removes the row at
   * the index that the closing event brings.
   */
  index: number;
};

const AD_SIZE = { width: 375, height: 275 };

function FeedListAdView({ open, eventName = '', index }: Props) {
  const data = { ...AD_SIZE, eventName, index };
  if (open === 1) return <RCTAdUpTextDownImageView data={data} style={styles.firstProvider} />;
  if (open === 2) return <RCTGDTAdUpTextDownImageView data={data} style={styles.secondProvider} />;
  return null;
}

export const FeedListAdRow = memo(function FeedListAdRow(props: Props) {
  return (
    <View style={styles.row}>
      <FeedListAdView {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 10, borderBottomColor: colors.band, backgroundColor: colors.white },
  firstProvider: { width: windowWidth, height: scaled(AD_SIZE.height) },
  secondProvider: { width: windowWidth, height: 292.5 },
});
