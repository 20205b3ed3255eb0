import { Pressable, StyleSheet, View } from 'react-native';
import { TapBackgroundPicture } from '@/assets/user/TapBackgroundPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, NavBar, PillButton, Text, Touchable } from '@/components/uiKit';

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
        <Arrow />
      </Touchable>
    </DialogFrame>
  );
}

/** Tells the owner that the background can be tapped. Any tap closes it. */
export function ChangeBackgroundGuide({ visible, onCancel }: Props) {
  return (
    <Overlay visible={visible} dim={0.75} onBackKey={onCancel}>
      <Pressable accessible={false} style={styles.layer} onPress={() => onCancel()}>
        <View style={styles.picture}>
          <TapBackgroundPicture />
        </View>
        <PillButton
          text="我知道了！"
          outlined
          height={42}
          color={colors.white}
          style={styles.button}
          onPress={onCancel}
        />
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
  button: { width: 150 },
});
