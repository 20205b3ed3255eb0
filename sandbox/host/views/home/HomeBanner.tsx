/*
 * Draws the head of the home page from the JSON string in `data`: a carousel of campaigns, a row
 * of shortcuts and up to three picked posts. The record is parsed first, its lists are made safe
 * to map, and taps go through the host's own pages. The sizes are worked out once from the window
 * when the module loads, so the heights of the parts have to add up to that of the whole view.
 * Missing banners are replaced by a logo panel, and missing picks drop their section.
 */
import Flame from 'lucide-react-native/icons/flame';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Images from 'lucide-react-native/icons/images';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, Text, View } from 'react-native';
import { Logo } from '@/assets/brand/Logo';
import { colors } from '@/assets/colors';
import { scaled, windowWidth } from '@/components/metrics';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, Touchable } from '@/components/uiKit';
import type { HomeViewProps } from '@/features/home/page/hostViews';
import { listOf, useHomeRecord, useHostPages } from './homeRecord';
import { PostPicture } from './PostPicture';

/**
 * The window less the 12 points of padding that `area` has on either side.
 */
const WIDTH = windowWidth - 24;
/** The shortcuts, the heading and the margins, which do not shrink with the window as the whole view does. */
const FIXED_HEIGHT = 140;
/**
 * The hero takes what the fixed parts leave: where `scaled(304)` is 300, it is 160 high.
 */
const HERO = { width: WIDTH, height: scaled(304) - FIXED_HEIGHT };
/**
 * Three pictures and the two gaps of 8 between them fill the width. In a window of 375 that is
 * (351 − 16) / 3, about 111.7 each.
 */
const PICK = { width: (WIDTH - 16) / 3, height: scaled(136) };

/**
 * The route is both the page to open and the React key, so it must not repeat. The disc behind an
 * icon appends `1f` to the colour as its alpha, which needs colours written as `#rrggbb`.
 */
const SHORTCUTS = [
  { label: '每日精选', route: 'MoreBestTattoo', Icon: Sparkles, color: colors.accent },
  { label: '人气图案', route: 'RankingHot', Icon: Flame, color: colors.red },
  { label: '精选图集', route: 'NicePictures', Icon: Images, color: colors.green },
  { label: '话题问答', route: 'InterLocutionList', Icon: MessagesSquare, color: colors.blue },
  { label: '纹身课堂', route: 'HomeTab', Icon: GraduationCap, color: colors.pink },
];

/** The top of the home page: campaigns, shortcuts and the day's picks. */
export function HomeBanner({ data, style }: HomeViewProps) {
  const record = useHomeRecord(data);
  const { show, openBanner } = useHostPages();
  const banners = listOf(record.banners);
  // `PICK` divides the width by three, so a fourth picture would run out of the row.
  const picks = listOf(record.dailyRecommendation).slice(0, 3);

  // The parts are pushed to the foot of the area. Without picks, a carousel keeps its height and
  // the free space shows above it, while the logo panel has no fixed height and grows into that
  // space.
  return (
    <View style={[styles.area, style]}>
      {banners.length > 0 ? (
        <Carousel {...HERO} loop dots autoplayMs={5000} style={styles.hero}>
          {banners.map((banner, index) => (
            <Touchable
              key={index}
              accessibilityLabel={banner.title}
              activeOpacity={1}
              onPress={() => openBanner(banner)}
            >
              <NetImage source={banner.img} style={HERO} />
            </Touchable>
          ))}
        </Carousel>
      ) : (
        <View style={[styles.hero, styles.brand]}>
          <Logo tone="light" />
        </View>
      )}
      <View style={styles.shortcuts}>
        {SHORTCUTS.map(({ label, route, Icon, color }) => (
          <Touchable key={route} style={styles.shortcut} onPress={() => show(route)}>
            <View style={[styles.disc, { backgroundColor: `${color}1f` }]}>
              <Icon size={22} color={color} />
            </View>
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
      {picks.length > 0 && (
        <View>
          <View style={styles.heading}>
            <Text style={styles.title}>今日推荐</Text>
            <Text style={styles.line}>每天三张，编辑手选</Text>
          </View>
          <View style={styles.picks}>
            {picks.map((post, index) => (
              <PostPicture
                key={index}
                {...PICK}
                post={post}
                avatarSize={18}
                onPress={() => show('RecommendTattooList', { showId: post._id })}
              />
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The fixed parts come to about 14 + 44 + 5 + 15 for the shortcuts, 13 + 23 + 8 for the heading
 * and 14 below, 136 in all, just within `FIXED_HEIGHT`. Raise that constant along with these
 * numbers, or the hero is pushed out at the top.
 */
const styles = StyleSheet.create({
  area: {
    justifyContent: 'flex-end',
    paddingHorizontal: 12,
    paddingBottom: 14,
    backgroundColor: colors.white,
  },
  hero: { borderRadius: 12 },
  brand: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 14,
    backgroundColor: colors.night,
  },
  shortcuts: { flexDirection: 'row', marginTop: 14 },
  shortcut: { flex: 1, alignItems: 'center', gap: 5 },
  disc: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  label: { fontSize: 11, lineHeight: 15, color: colors.text },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    marginTop: 13,
    marginBottom: 8,
    marginLeft: 3,
  },
  title: { fontSize: 17, lineHeight: 23, fontWeight: '600', color: colors.ink },
  line: { fontSize: 11, color: colors.muted },
  picks: { flexDirection: 'row', gap: 8 },
});
