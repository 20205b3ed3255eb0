/*
 * Draws a topic's title after a hash sign in a pressable chip, with the topic's picture in front
 * on request. With the picture the chip is taller and less rounded.
 */
import Hash from 'lucide-react-native/icons/hash';
import { StyleSheet } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from './CircleIcon';

type Props = { topic: Topic; withPicture?: boolean; onPress: () => unknown };

export function TopicChip({ topic, withPicture, onPress }: Props) {
  return (
    <Touchable style={[commonStyles.row, styles.chip, withPicture && styles.tallChip]} onPress={onPress}>
      {withPicture && <CircleIcon pictures={topic.thumbUrlList} size={28} style={styles.picture} />}
      <Hash size={12} color={colors.accent} strokeWidth={2.5} />
      <Text numberOfLines={1} style={styles.title}>
        {topic.originalTitle}
      </Text>
    </Touchable>
  );
}

/**
 * The picture's width of 30 wins over the 28 passed as size, because CircleIcon puts the caller's
 * style last. The picture is therefore 30 wide and 28 high.
 */
const styles = StyleSheet.create({
  chip: { height: 30, gap: 3, paddingHorizontal: 11, borderRadius: 15, backgroundColor: colors.ground },
  tallChip: { height: 40, paddingLeft: 6, borderRadius: 8 },
  picture: { width: 30, marginRight: 4 },
  title: { flexShrink: 1, fontSize: 13 },
});
