import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { TapBackgroundPicture } from '@/assets/user/TapBackgroundPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, Text, TextButton, Touchable } from '@/components/uiKit';

interface Props {
  visible: boolean;
  onCancel: () => unknown;
}

export function ChangeBackgroundDialog({
  visible,
  title,
  onConfirm,
  onCancel,
}: Props & { title: string; onConfirm: () => unknown }) {
  return (
    <DialogFrame visible={visible} style={styles.card} onBackdropPress={onCancel}>
      <Touchable style={[commonStyles.row, styles.offer]} onPress={onConfirm}>
        <Text style={styles.title}>{title}</Text>
        <ChevronRight size={18} color={palette.greyLight} />
      </Touchable>
    </DialogFrame>
  );
}

/** Tells the owner that the background can be tapped. Any tap closes it. */
export function ChangeBackgroundGuide({ visible, onCancel }: Props) {
  return (
    <Overlay visible={visible} dim={0.75}>
      <Pressable accessible={false} style={styles.layer} onPress={() => onCancel()}>
        <View style={styles.picture}>
          <TapBackgroundPicture />
        </View>
        <TextButton text="我知道了！" style={styles.button} onPress={onCancel} />
      </Pressable>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 240 },
  offer: { height: 54, paddingLeft: 20, paddingRight: 14 },
  title: { flex: 1, fontSize: 16, color: colors.ink },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 140 },
  picture: { position: 'absolute', top: NavBar.totalHeight + 10, right: 30 },
  button: {
    width: 150,
    height: 42,
    borderRadius: 21,
    borderWidth: 1,
    borderColor: colors.white,
    fontSize: 16,
    color: colors.white,
  },
});
