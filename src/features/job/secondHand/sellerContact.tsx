import { StyleSheet } from 'react-native';
import { getOwnerInfo } from '@/app/store/store';
import type { ContactDialog } from '@/components/contact/ContactDialog';
import { colors } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
import { passesRealNameGate } from '../realNameGate';

/** Unlike a poster on the jobs board, a seller can be reached without signing in. */
export function contactSeller(dialog: ContactDialog | null, wxnum?: string, phonenum?: string) {
  if (!passesRealNameGate(getOwnerInfo())) return;
  dialog?.setData(wxnum, phonenum);
  dialog?.toggle();
}

/** Lies over the top right corner of a post. */
export function ContactSellerButton({ top, onPress }: { top: number; onPress: () => unknown }) {
  return (
    <PillButton
      text="联系Ta"
      height={30}
      color={colors.ink}
      style={[styles.button, { top }]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 20, width: 72 },
});
