import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import { Participation, type CompanyActivity } from '../types';

interface Props {
  activity: Omit<CompanyActivity, '_id'>;
  /** One of `Participation`, for the pill to name in place of the activity's own. */
  status?: number;
  /** Whether the pill is opaque. By default only while the shop has not enrolled. */
  solid?: boolean;
  veiled?: boolean;
  expired?: boolean;
  /** The line under the picture. */
  children: ReactNode;
}

const HEIGHT = 128;
const STATUS_TEXTS = ['未报名', '已报名', '已退出'];
// The picture is the server's, and may be light or busy where the words stand.
const SHADE = ['rgba(23,26,34,0.8)', 'rgba(23,26,34,0.55)', 'rgba(23,26,34,0)'] as const;

/** An activity's card, which also heads its pages. */
export function ActivityBanner({ activity, status, solid, veiled, expired, children }: Props) {
  const { bkImg, title, describe, fontRGB, participate = Participation.none } = activity;
  const isSolid = solid ?? Number(participate) === Participation.none;
  return (
    <View style={styles.card}>
      <View style={styles.banner}>
        <NetImage source={bkImg} style={styles.picture} />
        <LinearGradient
          colors={SHADE}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.describe}>
          {describe}
        </Text>
        <View style={[commonStyles.center, styles.pill, isSolid && styles.solid]}>
          <Text style={[styles.status, !!fontRGB && { color: fontRGB }]}>
            {STATUS_TEXTS[status ?? participate]}
          </Text>
        </View>
        {expired && <ReviewStamp kind="expired" style={styles.stamp} />}
      </View>
      <View style={[commonStyles.row, styles.foot]}>{children}</View>
      {veiled && <View style={styles.veil} />}
    </View>
  );
}

/** A plain line for the foot of the banner. */
export const BannerNote = ({ children }: { children: string }) => <Text style={styles.note}>{children}</Text>;

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: pageMargin2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  banner: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: 18, backgroundColor: colors.slate },
  picture: { ...StyleSheet.absoluteFill, width: windowWidth - 2 * pageMargin2, height: HEIGHT },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  describe: { marginTop: 5, fontSize: 12, color: colors.white },
  pill: { width: 72, height: 26, marginTop: 14, borderRadius: 13, backgroundColor: 'rgba(255,255,255,0.75)' },
  solid: { backgroundColor: colors.white },
  status: { fontSize: 12, fontWeight: '600', color: colors.accent },
  stamp: { position: 'absolute', right: 14, bottom: 6, borderRadius: 40, backgroundColor: SHADE[0] },
  foot: { minHeight: 42, justifyContent: 'space-between', paddingHorizontal: 14 },
  note: { fontSize: 12, color: colors.muted },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: 'rgba(255,255,255,0.35)' },
});
