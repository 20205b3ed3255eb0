/*
 * Draws the top of the coupon list in two layers: a header that scrolls with the list, and bars
 * that float above it. Both contain the same CityRow, so the picker stays within reach after the
 * header's own row has gone. The shared ScrollOffset tells TopBars when to bring in its copy.
 * Positions come from the layout constants, which the screen also uses to hang its menu.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { CouponBanner } from '@/assets/coupon/CouponBanner';
import { BackButton } from '@/components/bars/BarButton';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, layers, pageMargin2 } from '@/components/styles';
import { FadingTopBar, useScrollFade, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { ArrowLink, Text, Touchable } from '@/components/uiKit';
import {
  BANNER_HEIGHT,
  CITY_ROW_HEIGHT,
  PANEL_OVERLAP,
  SLOGAN_HEIGHT,
  stickyOffset,
  topBarHeight,
} from './layout';

interface CityRowProps {
  /** Empty while there is no city. */
  label: string;
  onChoose: () => unknown;
}

/**
 * An empty label removes only the chip; the picker stays, since it is the way to get a city.
 */
function CityRow({ label, onChoose }: CityRowProps) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      {!!label && (
        <View style={[commonStyles.row, styles.chip]}>
          <MapPin size={12} color={colors.accent} />
          <Text numberOfLines={1} style={styles.city}>
            {label}
          </Text>
        </View>
      )}
      <Touchable hitSlop={10} style={commonStyles.row} onPress={onChoose}>
        <Text style={styles.choose}>城市选择</Text>
        <ChevronDown size={15} color={colors.secondary} />
      </Touchable>
    </View>
  );
}

/**
 * The white panel is pulled up over the banner by its corner radius, so the rounded corners show
 * the picture behind them.
 */
export function CityHeader(row: CityRowProps) {
  return (
    <View>
      <CouponBanner width={windowWidth} height={BANNER_HEIGHT} />
      <View style={styles.panel}>
        <Text style={styles.slogan}>{'·  支持店铺优惠折上折  ·'}</Text>
        <CityRow {...row} />
      </View>
    </View>
  );
}

/** What floats over the top of the list: the bar, the city row once the header's has passed, and the way to the rules. */
export function TopBars({ offset, ...row }: CityRowProps & { offset: ScrollOffset }) {
  // The fade reaches 1 only at the offset where the header's row touches the bar, so the copy
  // takes over there. With a row top of 421 and a bar of 90, that is after scrolling 331.
  const isShowFiltrateTab = useScrollFade(offset, stickyOffset()) === 1;
  // Used for the bar's height and for the row's top alike, which leaves no gap between them.
  const height = topBarHeight();
  return (
    <>
      {isShowFiltrateTab && (
        <View style={[styles.sticky, { top: height }]}>
          <CityRow {...row} />
        </View>
      )}
      <FadingTopBar offset={offset} from={0} to={stickyOffset()} style={[styles.bar, { height }]}>
        {(filled) => <BackButton color={filled ? colors.ink : colors.white} />}
      </FadingTopBar>
      <ArrowLink
        text="活动规则"
        color={colors.white}
        style={styles.rules}
        onPress={() => passesLogin() && navigation.push('ActivityRules')}
      />
    </>
  );
}

/**
 * The row's height, the slogan's line height and the overlap are terms of CITY_ROW_TOP or of the
 * menu's position. Another number written here alone would detach the menu from its row.
 */
const styles = StyleSheet.create({
  row: { height: CITY_ROW_HEIGHT, gap: 12, paddingHorizontal: pageMargin2 },
  chip: {
    maxWidth: 130,
    height: 26,
    gap: 3,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: colors.accentPale,
  },
  city: { flexShrink: 1, fontSize: 13, color: colors.accent },
  choose: { fontSize: 13 },
  panel: {
    marginTop: -PANEL_OVERLAP,
    borderTopLeftRadius: PANEL_OVERLAP,
    borderTopRightRadius: PANEL_OVERLAP,
    backgroundColor: colors.white,
  },
  slogan: {
    fontSize: 16,
    lineHeight: SLOGAN_HEIGHT,
    fontWeight: 'bold',
    color: colors.red,
    textAlign: 'center',
  },
  sticky: { position: 'absolute', left: 0, right: 0, backgroundColor: colors.white },
  bar: { alignItems: 'flex-start', justifyContent: 'flex-end' },
  rules: {
    position: 'absolute',
    top: 62,
    right: 0,
    zIndex: layers.floatingBar,
    height: 24,
    paddingLeft: 11,
    paddingRight: 3,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: 'rgba(23,26,34,0.45)',
  },
});
