import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text } from '@/components/uiKit';
import { publishColors } from './publishColors';

interface Props {
  /** Sets only the look of the pill: a grey one answers taps too, so that the form can say what is missing. */
  canPublish: boolean;
  onPublish: () => unknown;
  pillStyle?: StyleProp<ViewStyle>;
}

export function PublishHeader({ canPublish, onPublish, pillStyle }: Props) {
  return (
    <CommonWithoutBottomLineNavBar
      back
      renderLeftView={() => <Text style={styles.cancel}>取消</Text>}
      renderRightView={() => (
        <View style={[commonStyles.center, styles.pill, canPublish && styles.activePill, pillStyle]}>
          <Text style={[styles.publish, canPublish && styles.activePublish]}>发布</Text>
        </View>
      )}
      rightEvent={onPublish}
    />
  );
}

const styles = StyleSheet.create({
  cancel: { marginHorizontal: pageMargin2, fontSize: 15, color: publishColors.greyText },
  pill: {
    width: 59,
    height: 26,
    marginHorizontal: pageMargin2,
    borderRadius: 13,
    backgroundColor: publishColors.greyFill,
  },
  activePill: { backgroundColor: publishColors.accent },
  publish: { fontSize: 13, fontWeight: '500', color: publishColors.greyText },
  activePublish: { color: colors.white },
});
