import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { Red } from '../components/emphasis';

interface Props {
  visible?: boolean;
  /** Called by a tap anywhere. */
  onCancel: () => unknown;
}

export function WorkVoteSubmitTipDialog({ visible, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} dim={0.7} style={styles.box} onBackdropPress={onCancel}>
      <Touchable holdsButtons activeOpacity={1} style={commonStyles.fill} onPress={onCancel}>
        <View style={[commonStyles.fill, commonStyles.center]}>
          <Text style={styles.line}>如已完成所有内容的上传</Text>
          <Text style={styles.line}>
            请点击右下角<Red>提交评选</Red>
          </Text>
          <Text style={styles.line}>提交后将不能进行任何修改</Text>
        </View>
        <DialogButtons single height={48} onConfirm={onCancel} />
      </Touchable>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 291, height: 177 },
  line: { fontSize: 15, lineHeight: 27 },
});
