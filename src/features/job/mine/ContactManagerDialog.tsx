/*
 * Shows a card with the staff's WeChat and phone rows. `useContactDialog` owns the state and
 * receives the parent's ref, so this component only chooses what to draw: the card while
 * `showsRows` is set, otherwise the hook's `callDialog`. The back key and the ring under the card
 * both close it through `sheet.hide`.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cloud } from '@/assets/job/Cloud';
import { ContactRows, useContactDialog, type ContactDialog } from '@/components/contact/ContactDialog';
import { CloseRing } from '@/components/dialogs/CloseRing';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

/**
 * Lets a screen type its ref by this dialog's name, while the handle stays that of the shared
 * contact dialog.
 */
export type ContactManagerDialog = ContactDialog;

/** How to reach the staff who schedule top placements. The screen calls `setData`, then `toggle`. */
export function ContactManagerDialog({ ref }: { ref?: Ref<ContactManagerDialog> }) {
  const sheet = useContactDialog(ref);
  // This return has to come after the hook, which must run on every render. It also keeps the card
  // and `callDialog` from being drawn together.
  if (!sheet.showsRows) return sheet.callDialog;
  return (
    <Overlay visible onBackKey={sheet.hide}>
      <View role="dialog" style={styles.card}>
        <View style={styles.head}>
          <Cloud style={styles.leftCloud} />
          <Cloud size={34} style={styles.rightCloud} />
          <Text style={styles.line}>
            请联系<Text style={styles.stressed}>管理员</Text>
          </Text>
          <Text style={styles.line}>
            查看<Text style={styles.stressed}>置顶</Text>位置排期
          </Text>
        </View>
        <View style={styles.rows}>
          <ContactRows sheet={sheet} weixinLabel="客服微信" phoneLabel="客服电话" />
        </View>
      </View>
      <CloseRing onPress={sheet.hide} />
    </Overlay>
  );
}

/**
 * The clouds are positioned absolutely, so they decorate the head without moving its two centred
 * lines.
 */
const styles = StyleSheet.create({
  card: { width: 290, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  head: { alignItems: 'center', paddingVertical: 22, backgroundColor: colors.accentPale },
  leftCloud: { position: 'absolute', left: 14, bottom: 12 },
  rightCloud: { position: 'absolute', right: 18, top: 14 },
  line: { fontSize: 17, lineHeight: 27, fontWeight: 'bold', color: colors.ink },
  stressed: { color: colors.red },
  rows: { paddingHorizontal: 20, paddingBottom: 20 },
});
