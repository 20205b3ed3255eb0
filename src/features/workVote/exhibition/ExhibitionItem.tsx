import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { Exhibition } from './api';
import { coverOf, placeText, timeText, typeText } from './exhibitionTexts';

type Props = { data: Exhibition };

export function ExhibitionPrice({ data: { ticketType, intervalPrice } }: Props) {
  const isFree = ticketType === 1;
  return (
    <Text numberOfLines={4} style={[styles.price, isFree && styles.free]}>
      {isFree ? '免费' : intervalPrice}
    </Text>
  );
}

export function ExhibitionCard({ data }: Props) {
  return (
    <View style={styles.card}>
      <NetImage source={coverOf(data)} resizeMode="stretch" style={styles.cover} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.title}>
          {data.title}
        </Text>
        <Text style={styles.small}>{timeText(data)}</Text>
        <Text numberOfLines={2} style={styles.small}>
          {placeText(data)}
        </Text>
        <Text style={styles.type}>{typeText(data)}</Text>
        <View style={styles.foot}>
          <ExhibitionPrice data={data} />
          <View accessibilityLabel="浏览次数" style={[commonStyles.row, styles.visits]}>
            <Eye size={14} color={colors.muted} />
            <Text style={styles.small}>{data.visitCount ?? 0}</Text>
          </View>
        </View>
      </View>
    </View>
  );
}

export function ExhibitionItem({ data }: Props) {
  return (
    <Touchable activeOpacity={0.85} onPress={() => navigation.push('ExhibitionDetail', { _id: data._id })}>
      <ExhibitionCard data={data} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: pageMargin2, backgroundColor: colors.white },
  cover: { width: 126, height: 167, borderRadius: 6, backgroundColor: colors.ground },
  facts: { flex: 1, gap: 6 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.ink },
  small: { fontSize: 12, color: colors.muted },
  type: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.secondary,
    backgroundColor: colors.line,
  },
  foot: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 6,
  },
  price: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.accent },
  free: { color: colors.green },
  visits: { gap: 3 },
});
