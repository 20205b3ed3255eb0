import PenLine from 'lucide-react-native/icons/pen-line';
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, PillButton, Text } from '@/components/uiKit';
import type { ReviewLine } from '../order/types';

interface Props {
  item: ReviewLine;
  onReview: () => unknown;
}

export function NeedCommentSkuItem({ item, onReview }: Props) {
  return (
    <View style={styles.row}>
      <NetImage source={item.pic} style={styles.picture} />
      <View style={styles.side}>
        <Text numberOfLines={3} style={styles.title}>
          {item.title}
        </Text>
        {Number(item.isCommented) === 0 ? (
          <PillButton outlined text="写好评" icon={PenLine} style={styles.corner} onPress={onReview} />
        ) : (
          <Text style={[styles.corner, styles.done]}>已好评</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: pageMargin2, backgroundColor: colors.white },
  picture: { width: 115, height: 115, borderRadius: 4, backgroundColor: colors.ground },
  side: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 13, lineHeight: 19 },
  corner: { alignSelf: 'flex-end' },
  done: { fontSize: 12, lineHeight: 28, color: colors.muted },
});
