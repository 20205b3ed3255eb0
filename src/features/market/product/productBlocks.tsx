/*
 * Holds the blocks that make up a product page below its summary: the rows for promises and for
 * the choice, the reviews, and the labelled facts under the details. They keep no state and draw
 * what they are given, and presses go back to the page. `LinkRow` gives the pressable rows one
 * height and a closing arrow, and `FactRow` does the same for facts with a label column of fixed
 * width.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Divider, PillButton, Text, Touchable } from '@/components/uiKit';
import { GoodsCommentItem } from '../components/GoodsCommentItem';
import type { MarketSku, ProductPage } from '../types';

interface RowProps {
  onPress: () => unknown;
}

/**
 * The arrow comes last, so a child that grows, such as the chosen text or the reviews heading,
 * pushes it to the right edge.
 */
function LinkRow({ onPress, children }: RowProps & { children: ReactNode }) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      {children}
      <Arrow />
    </Touchable>
  );
}

/**
 * The text of a promise is also its key, so the list must not hold the same text twice.
 */
export function PromiseRow({ promises, onPress }: RowProps & { promises: string[] }) {
  return (
    <LinkRow onPress={onPress}>
      {promises.map((promise) => (
        <View key={promise} style={[commonStyles.row, styles.promise]}>
          <BadgeCheck size={14} color={marketColors.action} />
          <Text style={styles.small}>{promise}</Text>
        </View>
      ))}
    </LinkRow>
  );
}

/**
 * Sums up the choice in one line, such as "大 x4". The text is cut off when too long, so that the
 * stock stays in view. A missing stock reads as 0.
 */
export function ChoiceRow({
  text,
  count,
  stock = 0,
  onPress,
}: RowProps & { text: string; count: number; stock?: number }) {
  // `red` stands after `small`, since the later style wins and both set a colour.
  return (
    <LinkRow onPress={onPress}>
      <Text style={styles.choiceLabel}>已选</Text>
      <Text numberOfLines={1} style={styles.choice}>{`${text} x${count}`}</Text>
      <Text style={[styles.small, styles.red]}>{`仅剩${stock}件`}</Text>
    </LinkRow>
  );
}

/** Nothing shows without reviews. */
export function ProductReviews({
  page: { comments, commentRate = '' },
  onPress,
}: RowProps & { page: ProductPage }) {
  // Covers both a missing list and an empty one. Without it the heading and the button would stand
  // over nothing.
  if (!comments?.length) return null;
  // The heading row and the button at the foot share one handler, so both lead to the same list. A
  // missing rate leaves the label with no figure after it.
  return (
    <View style={productStyles.block}>
      <LinkRow onPress={onPress}>
        <Text style={[commonStyles.fill, styles.heading]}>精选好评</Text>
        <Text style={[styles.small, styles.red]}>{`好评率${commentRate}`}</Text>
      </LinkRow>
      <Divider inset={pageMargin2} />
      {comments.map((comment, index) => (
        <GoodsCommentItem key={index} comment={comment} isDetail />
      ))}
      <PillButton
        text="查看全部评价"
        height={30}
        color={colors.secondary}
        outlined
        style={styles.all}
        onPress={onPress}
      />
    </View>
  );
}

export const DetailsHeading = () => <Text style={[styles.heading, styles.detailsHeading]}>商品详情</Text>;

/** A fact of the goods beside its label. */
export function FactRow({ label, mark, children }: { label: string; mark?: ReactNode; children: ReactNode }) {
  return (
    <View style={[commonStyles.row, styles.fact]}>
      {mark}
      <Text style={styles.factLabel}>{label}</Text>
      <View style={commonStyles.fill}>{children}</View>
    </View>
  );
}

export function SupplierFacts({ sku: { brand, place, supplier } }: { sku: MarketSku }) {
  // A plain function called in place, not a component, so it needs no props type of its own.
  const row = (label: string, value?: string) => (
    <FactRow label={label}>
      <Text style={styles.factValue}>{value}</Text>
    </FactRow>
  );
  // The brand and the supplier keep their rows even without a value, whereas the place of origin
  // is dropped when it is missing or empty.
  return (
    <>
      {row('品牌商标', brand)}
      {!!place && row('生产地', place)}
      {row('供应商', supplier)}
    </>
  );
}

/**
 * Shared with the page and its price block, so a change here also shows outside these components.
 */
export const productStyles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: colors.white },
  /** The white block with the price and the title. */
  summary: { gap: 8, padding: pageMargin2, backgroundColor: colors.white },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 23, fontWeight: '600', color: colors.ink },
});

/**
 * The line height of `detailsHeading` equals the height of `row`, which makes the plain heading as
 * tall as the pressable rows.
 */
const styles = StyleSheet.create({
  row: { height: 48, gap: 4, paddingLeft: pageMargin2, paddingRight: 12 },
  promise: { flexGrow: 1, gap: 4 },
  small: { fontSize: 12, color: colors.secondary },
  red: { color: marketColors.price },
  choiceLabel: { marginRight: 10, fontSize: 13, color: colors.muted },
  choice: { flex: 1, fontSize: 13 },
  heading: { fontSize: 15, fontWeight: '700', color: colors.ink },
  detailsHeading: { paddingHorizontal: pageMargin2, lineHeight: 48 },
  all: { alignSelf: 'center', marginVertical: 14, paddingHorizontal: 18, borderColor: colors.faint },
  fact: {
    marginHorizontal: pageMargin2,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  factLabel: { width: 76, fontSize: 13, color: colors.muted },
  factValue: { fontSize: 13 },
});
