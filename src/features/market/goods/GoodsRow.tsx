import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { MarketCommodity } from '../types';
import { openListedGoods } from './openGoods';

interface Props {
  data: MarketCommodity;
  pictureSide: number;
  /** Laid over the picture's top left corner. */
  mark?: ReactNode;
  /** Drawn in front of the title. */
  labels?: ReactNode;
  /** The price line, at the bottom. */
  foot: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The lines under the title. */
  children?: ReactNode;
}

/** The frame of a goods list's row: a picture, and beside it the title, some lines and the prices. */
export function GoodsRow({ data, pictureSide, mark, labels, foot, style, children }: Props) {
  return (
    <Touchable activeOpacity={0.8} style={[styles.row, style]} onPress={() => openListedGoods(data)}>
      <View>
        <NetImage source={data.pic} style={[styles.picture, { width: pictureSide, height: pictureSide }]} />
        <View style={styles.mark}>{mark}</View>
      </View>
      <View style={styles.column}>
        <View style={styles.titleLine}>
          {labels}
          <Text numberOfLines={2} style={styles.title}>
            {data.title}
          </Text>
        </View>
        {children}
        <View style={styles.foot}>{foot}</View>
      </View>
    </Touchable>
  );
}

/** A grey line under the title. Nothing shows without a text. */
export function GoodsNote({ text, color = colors.muted }: { text?: string | false; color?: string }) {
  if (!text) return null;
  return (
    <Text numberOfLines={1} style={[styles.note, { color }]}>
      {text}
    </Text>
  );
}

export const goodsRowStyles = StyleSheet.create({
  /** A row as a card on a grey page. */
  card: { marginHorizontal: 10, marginBottom: 10, borderRadius: 8 },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, padding: 10, backgroundColor: colors.white },
  picture: { borderRadius: 4, backgroundColor: colors.ground },
  mark: { position: 'absolute', top: 0, left: 0 },
  column: { flex: 1, gap: 4 },
  titleLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 3 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.ink },
  note: { flexShrink: 1, fontSize: 12 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 'auto' },
});
