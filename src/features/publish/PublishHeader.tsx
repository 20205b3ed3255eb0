/*
 * Draws the bar of a publishing form, with a cancel text on the left and the publish pill on the
 * right.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { BarPill } from '@/components/bars/BarPill';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text } from '@/components/uiKit';

interface Props {
  /** Sets only the look of the pill. */
  canPublish: boolean;
  onPublish: () => unknown;
  pillStyle?: StyleProp<ViewStyle>;
}

/**
 * The press belongs to the bar's `rightEvent` and `canPublish` does not hold it back, so
 * `onPublish` must check the form itself.
 */
export function PublishHeader({ canPublish, onPublish, pillStyle }: Props) {
  return (
    <CommonWithoutBottomLineNavBar
      back
      renderLeftView={() => <Text style={styles.cancel}>取消</Text>}
      renderRightView={() => <BarPill text="发布" active={canPublish} style={pillStyle} />}
      rightEvent={onPublish}
    />
  );
}

const styles = StyleSheet.create({
  cancel: { marginHorizontal: pageMargin2, fontSize: 15 },
});
