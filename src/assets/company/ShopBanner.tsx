/*
 * Renders a fixed notice about a shop as a coloured strip: `kind` picks an entry, whose ink
 * colours both texts and the chevron, while the icon comes ready made. The strip takes no press
 * itself despite the chevron, so that is left to whatever wraps it.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { StyleSheet, Text, View } from 'react-native';

import { Badge } from '../badges/Badge';
import { colors } from '../colors';

/**
 * The icons are elements built once, when the module loads, and shared by the banners of a kind;
 * React elements are immutable, so that does no harm.
 */
const BANNERS = {
  signed: {
    icon: <Badge kind="guarantee" size={17} />,
    title: '签约保障',
    text: '平台签约 · 作品真实 · 售后无忧',
    ground: colors.slate,
    ink: colors.cream,
  },
  certified: {
    icon: <Badge kind="shopApproval" size={17} />,
    title: '营业认证',
    text: '地址已核验 · 环境图真实',
    ground: '#eaf1ff',
    ink: colors.blue,
  },
  uncertified: {
    icon: <Badge kind="uncertified" size={17} />,
    title: '未认证',
    text: '营业地址尚未核验，请谨慎选择',
    ground: colors.ground,
    ink: colors.secondary,
  },
  training: {
    icon: <GraduationCap size={17} color={colors.accentDeep} />,
    title: '培训招生',
    text: '本店正在招收学员',
    ground: colors.accentPale,
    ink: colors.accentDeep,
  },
};

export type ShopBannerKind = keyof typeof BANNERS;

/** A strip across a shop's page, 690 to 68. */
export function ShopBanner({ kind }: { kind: ShopBannerKind }) {
  const { icon, title, text, ground, ink } = BANNERS[kind];
  return (
    <View style={[styles.strip, { backgroundColor: ground }]}>
      <View aria-hidden>{icon}</View>
      <Text allowFontScaling={false} style={[styles.title, { color: ink }]}>
        {title}
      </Text>
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, { color: ink }]}>
        {text}
      </Text>
      <ChevronRight size={14} color={ink} />
    </View>
  );
}

/**
 * The height follows from the width: 345 across gives 345 × 68 / 690 = 34. The text takes the
 * width left over and is cut to one line, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  strip: {
    aspectRatio: 690 / 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
  },
  title: { fontSize: 13, fontWeight: '600' },
  text: { flex: 1, marginLeft: 2, fontSize: 11, opacity: 0.85 },
});
