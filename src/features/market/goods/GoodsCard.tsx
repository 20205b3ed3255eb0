import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { MarketCommodity } from '../types';

interface Props {
  title?: string;
  width: number;
  /** The picture, and what lies over it. */
  picture: ReactNode;
  onPress: () => unknown;
  /** The lines under the title. */
  children: ReactNode;
}

/** The frame of a card in a grid of two columns. */
export function GoodsCard({ title, width, picture, onPress, children }: Props) {
  return (
    <Touchable activeOpacity={0.8} style={[styles.card, { width }]} onPress={onPress}>
      <View>{picture}</View>
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
    </Touchable>
  );
}

/** Over a card's picture: the slogan at its foot, the first label and a sales event's picture in its corner. */
export function PictureMarks({ data, dark }: { data: MarketCommodity; dark?: boolean }) {
  const { slogan, label, carnival, carnival_img } = data;
  return (
    <>
      {!!slogan && (
        <Text numberOfLines={1} style={[styles.slogan, dark && styles.darkSlogan]}>
          {slogan}
        </Text>
      )}
      <View style={styles.corner}>
        {!!label?.[0] && <Text style={styles.label}>{label[0]}</Text>}
        {carnival === 1 && !!carnival_img && (
          <NetImage source={carnival_img} resizeMode="contain" style={styles.carnival} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.white },
  lines: { flexGrow: 1, gap: 4, padding: 8 },
  title: { fontSize: 13, lineHeight: 19, color: colors.ink },
  slogan: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 8,
    fontSize: 11,
    lineHeight: 24,
    color: '#8a6230',
    backgroundColor: '#f4e9d6',
  },
  darkSlogan: { lineHeight: 25, color: colors.white, backgroundColor: 'rgba(0,0,0,0.45)' },
  corner: { position: 'absolute', top: 6, left: 6, flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  // Narrow enough to stand one character to a line.
  label: {
    width: 18,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: marketColors.price,
    fontSize: 10,
    lineHeight: 12,
    color: marketColors.price,
    textAlign: 'center',
    backgroundColor: colors.white,
  },
  carnival: { width: 49, height: 41 },
});
