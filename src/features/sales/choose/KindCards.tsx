/*
 * Draws one card for each kind of special-price tattoo and reports the kind that was tapped. The
 * cards come from a fixed table holding a drawing and two descriptions per kind, and the caller
 * picks the description through `purpose`. What a tap leads to is left to the caller, so the same
 * cards serve both publishing and browsing.
 */
import { StyleSheet, View } from 'react-native';
import { SpecialType } from '@/app/records/specialTattoo';
import { FlashPicture } from '@/assets/guide/Flash';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { isSeckill, kindName } from '../kinds';

interface Props {
  /** Which of its two descriptions each card shows. */
  purpose: 'publish' | 'browse';
  /**
   * Gets the `specialType` of the card, not its position in the table.
   */
  onChoose: (specialType: number) => unknown;
}

/**
 * The order here is the order on the page. `purpose` is used as a key into these entries, so a new
 * kind needs both a `publish` and a `browse` text, and a new purpose needs a text in every entry.
 * `as const` keeps the motif names as literal types instead of widening them to `string`.
 */
const cheapMenuList = [
  {
    specialType: SpecialType.oneOff,
    motif: 'rose',
    publish: '需保证一图只纹一人',
    browse: '店铺承诺一图只纹一人',
  },
  {
    specialType: SpecialType.groupBuy,
    motif: 'swallow',
    publish: '需指定大小或图案',
    browse: '店铺指定尺寸呢或图案',
  },
  {
    specialType: SpecialType.flashSale,
    motif: 'moon',
    publish: '仅限发布3×3、5×5、8×8、10×10尺寸',
    browse: '包含3×3、5×5、8×8、10×10尺寸',
  },
] as const;

/**
 * The name and the tag come from the helpers in `kinds`, not from the table. The tag only informs:
 * a tagged card can be tapped like the others, and a caller that restricts a kind has to check in
 * `onChoose`.
 */
export function KindCards({ purpose, onChoose }: Props) {
  return (
    <View style={styles.cards}>
      {cheapMenuList.map((kind) => (
        <Touchable
          key={kind.specialType}
          style={[commonStyles.row, styles.card]}
          onPress={() => onChoose(kind.specialType)}
        >
          <View style={[commonStyles.center, styles.disc]}>
            <FlashPicture motif={kind.motif} size={36} />
          </View>
          <View style={styles.texts}>
            <View style={commonStyles.row}>
              <Text style={styles.name}>{kindName(kind.specialType)}</Text>
              {isSeckill(kind.specialType) && <Text style={styles.tag}>签约店专享</Text>}
            </View>
            <Text style={styles.description}>{kind[purpose]}</Text>
          </View>
          <Arrow />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: pageMargin2, padding: pageMargin2 },
  card: {
    height: 90,
    gap: 12,
    paddingHorizontal: pageMargin2,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 14px rgba(0,0,0,0.1)',
  },
  disc: { width: 54, height: 54, borderRadius: 27, backgroundColor: colors.accentPale },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 17, fontWeight: '600', color: colors.ink },
  tag: {
    marginLeft: 8,
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 17,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  description: { fontSize: 12, color: colors.muted },
});
