import Orbit from 'lucide-react-native/icons/orbit';
import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  topic?: Topic;
  onPress: () => unknown;
}

export function CircleRow({ topic, onPress }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Touchable style={[commonStyles.row, styles.choice]} onPress={onPress}>
        {topic ? (
          <NetImage source={topic.thumbUrlList?.[0]} style={styles.picture} />
        ) : (
          <Orbit size={20} color={colors.accent} strokeWidth={1.8} />
        )}
        <Text numberOfLines={1} style={styles.title}>
          {topic ? topic.originalTitle : '未选择圈子'}
        </Text>
        <Arrow color={colors.muted} />
      </Touchable>
      {!topic && <Text style={styles.hint}>不选择圈子，你的动态较难被发现</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    marginHorizontal: pageMargin2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  choice: { flexShrink: 1, gap: 6, height: 48 },
  picture: { width: 28, height: 28, borderRadius: 4, backgroundColor: colors.ground },
  title: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.ink },
  hint: { flex: 1, marginLeft: 8, textAlign: 'right', fontSize: 12, color: colors.placeholder },
});
