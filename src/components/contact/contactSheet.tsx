/*
 * Holds the steps and the row layout shared by sheets that offer a WeChat id and a phone number.
 * `useContactSheet` moves between hidden, rows and the question before a call, and hands its owner
 * the handlers to wire to the buttons. `ContactRow` only draws what it is given.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NativeUtils } from '@/app/host/NativeUtils';
import { log } from '@/app/log';
import { toastError } from '@/app/toast';
import { isIOS } from '@/platform/os';
import { CommonDialog } from '../dialogs/CommonDialog';
import { colors, commonStyles } from '../styles';
import type { Icon } from '../widgets/IconButton';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { useWeixinCopy } from './weixinCopy';

/**
 * Returns nothing to wait for: a call that fails is caught and logged, and the viewer is not told.
 */
export function callNumber(phone: string) {
  NativeUtils.callWithPhoneNumber(phone).catch((error: unknown) => log('call failed', error));
}

/** The steps of a sheet that offers a WeChat id and a phone number. `callDialog` takes the rows' place. */
export function useContactSheet(wxNum: string, phone: string) {
  // One value instead of two flags, so the rows and the call question can't show together. Off
  // iOS, dialling goes 'rows', 'call', then 'hidden'; on iOS it goes from 'rows' straight to
  // 'hidden'.
  const [view, setView] = useState<'hidden' | 'rows' | 'call'>('hidden');
  const hide = () => setView('hidden');
  const weixin = useWeixinCopy(wxNum, hide);

  function call() {
    hide();
    callNumber(phone);
  }

  return {
    showsRows: view === 'rows',
    callDialog: (
      <CommonDialog
        visible={view === 'call'}
        title={phone}
        confirmText="呼叫"
        onCancel={hide}
        onConfirm={call}
      />
    ),
    weixin: { ...weixin, press: wxNum ? weixin.press : () => toastError('对方未留下微信') },
    hide,
    // iOS asks before dialling by itself.
    dial: () => (isIOS ? call() : setView('call')),
    toggle: () => {
      // Runs on opening and closing alike, so the button starts from '复制' each time the rows
      // appear.
      weixin.reset();
      // Any view but 'hidden' closes, so a toggle during the call question hides it instead of
      // going back to the rows.
      setView((shown) => (shown === 'hidden' ? 'rows' : 'hidden'));
    },
  };
}

interface RowProps {
  icon: Icon;
  label?: string;
  value: string;
  /** The text of the row's button. */
  action?: string;
  onPress?: () => unknown;
  /** Ends a row that has no button. */
  children?: ReactNode;
}

/**
 * A non-empty `action` wins over `children`, which are then not drawn. An empty `label` drops its
 * line, while `value` keeps its line even when empty.
 */
export function ContactRow({ icon: Glyph, label, value, action, onPress, children }: RowProps) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <View style={[commonStyles.center, styles.picture]}>
        <Glyph size={16} color={colors.accent} />
      </View>
      <View style={styles.texts}>
        {label ? <Text style={styles.label}>{label}</Text> : null}
        <Text style={styles.value}>{value}</Text>
      </View>
      {action ? <PillButton text={action} onPress={onPress} /> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 16 },
  picture: { width: 32, height: 32, borderRadius: 16, backgroundColor: colors.accentPale },
  texts: { flex: 1, gap: 3 },
  label: { fontSize: 12, color: colors.muted },
  value: { fontSize: 14, fontWeight: '500', color: colors.ink },
});
