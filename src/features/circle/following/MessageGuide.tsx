import { StyleSheet } from 'react-native';
import { Message_GUIDE } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { GuideLine } from '@/assets/circle/GuideLine';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';
import { NavBar, PillButton, Text } from '@/components/uiKit';

/** Points a first visitor at the notice settings. */
export function MessageGuide() {
  const { visible, dismiss } = useUntilDismissed(Message_GUIDE);
  return (
    <Overlay visible={visible} dim={0.7} style={styles.layer} onBackKey={dismiss}>
      <Text style={styles.entry}>消息设置</Text>
      <GuideLine style={styles.line} />
      <Text style={styles.hint}>可关闭不想接收的消息提醒</Text>
      <PillButton
        text="我知道了"
        outlined
        height={40}
        color={colors.white}
        style={styles.button}
        onPress={dismiss}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start', paddingTop: NavBar.statusBarH + 8 },
  entry: {
    alignSelf: 'flex-end',
    marginRight: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 33,
    backgroundColor: colors.white,
  },
  line: { alignSelf: 'flex-end', marginTop: 8, marginRight: 36 },
  hint: { marginTop: 10, fontSize: 17, color: colors.white },
  button: { width: 132, marginTop: 28 },
});
