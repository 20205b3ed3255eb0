import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { PictureSet } from '@/app/records/pictureSet';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { StackedCover } from '../components/StackedCover';

type Props = { set: PictureSet };

/** One of the sets that hold a picture. */
export function HoldingSetRow({ set: { _id, cover, title, ownerInfo, pictureCount } }: Props) {
  return (
    <Touchable
      style={[commonStyles.row, styles.row]}
      onPress={() => navigation.push('PicturesDetail', { _id })}
    >
      <StackedCover cover={cover} size={100} radius={8} edgeColor={colors.line} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>{`收藏人：${ownerInfo?.nickname ?? ''}`}</Text>
      </View>
      <Text style={styles.detail}>{`${pictureCount ?? 0}图`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 14, paddingHorizontal: 12, paddingVertical: 8 },
  words: { flex: 1, gap: 8 },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  detail: { fontSize: 12, color: colors.muted },
});
