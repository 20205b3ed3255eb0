/*
 * Draws a house ad from a small table of campaigns and turns a tap on its cross into a host event.
 * `HouseAd` holds the whole look, and the two factories bind a campaign and a shape to it, giving
 * components that take a native ad view's props. Closing removes nothing here: the ad stays until
 * whoever hears the event stops drawing it.
 */
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AdBannerViewProps, HostViewProps, ListAdViewProps } from '@/app/host/views';
import { AppIcon } from '@/assets/brand/AppIcon';
import { colors } from '@/assets/colors';
import { useHost } from '../HostContext';

/**
 * The keys are the names that `campaign` accepts, so an entry added here can be used by the
 * factories at once.
 */
const CAMPAIGNS = {
  aftercare: { title: '纹后护理指南', line: '七天养护，让线条和颜色更持久', ground: colors.night },
  manuscripts: { title: '原创手稿上新', line: '挑一张只属于你的图', ground: colors.slate },
  artists: { title: '找到身边的好纹身师', line: '实名认证，作品说话', ground: colors.text },
};

interface Props extends HostViewProps {
  campaign: keyof typeof CAMPAIGNS;
  /** Stacks the picture above the texts, for a tall cell. */
  tall?: boolean;
  /**
   * Called on a tap on the cross; the ad's body itself does not react to taps.
   */
  onClose: () => void;
}

/** What the sandbox shows in place of an ad provider's creative. */
export function HouseAd({ campaign, tall, onClose, style }: Props) {
  // The caller's `style` is applied after `ground` and the layout, so the size it brings wins, and
  // so would a background.
  const { title, line, ground } = CAMPAIGNS[campaign];
  return (
    <View style={[styles.ad, tall ? styles.tall : styles.wide, { backgroundColor: ground }, style]}>
      <AppIcon size={tall ? 84 : 38} />
      <View style={tall && styles.centred}>
        <Text style={[styles.title, tall && styles.largeTitle]}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
      </View>
      <Text style={styles.tag}>广告</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="关闭广告"
        onPress={onClose}
        style={styles.close}
      >
        <X size={14} color={colors.faint} />
      </Pressable>
    </View>
  );
}

/** A banner view that reports false on its event when the user closes it. */
export function houseBanner(look: Pick<Props, 'campaign' | 'tall'>) {
  // Each call of the factory makes a new component type. Call it once, outside rendering, or React
  // would remount the ad on every draw.
  return function HouseBanner({ data, style }: AdBannerViewProps) {
    const host = useHost();
    return <HouseAd {...look} style={style} onClose={() => host.emit(data.eventName, false)} />;
  };
}

/** An ad among a list's items, which reports its place when the user closes it. */
export function houseListAd(look: Pick<Props, 'campaign' | 'tall'>) {
  return function HouseListAd({ data, style }: ListAdViewProps) {
    const host = useHost();
    // Several ads in a list may share one event name, so the index tells the listener which of
    // them was closed.
    return <HouseAd {...look} style={style} onClose={() => host.emit(data.eventName, data.index)} />;
  };
}

/**
 * The tag and the cross are positioned absolutely, which keeps them out of the row or column that
 * centres the icon and the texts.
 */
const styles = StyleSheet.create({
  ad: { alignItems: 'center', gap: 12, paddingHorizontal: 15, overflow: 'hidden' },
  wide: { flexDirection: 'row' },
  tall: { justifyContent: 'center' },
  centred: { alignItems: 'center', gap: 4 },
  title: { fontSize: 15, fontWeight: '600', color: colors.white },
  largeTitle: { fontSize: 20 },
  line: { marginTop: 2, fontSize: 12, color: colors.accentSoft },
  tag: { position: 'absolute', right: 8, bottom: 5, fontSize: 10, color: colors.muted },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
});
