import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/app/clipboard';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { Overlay } from '@/components/dialogs/Overlay';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text, Touchable } from '@/components/uiKit';
import type { Exhibition } from './api';

interface Props {
  data: Exhibition;
  /** A tap anywhere but on a button. */
  onClose: () => unknown;
}

function ContactRow({ label, value, children }: { label: string; value: string; children: ReactNode }) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <View style={styles.lines}>
        <Text style={styles.small}>{label}</Text>
        <Text numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      </View>
      {children}
    </View>
  );
}

export function ContactPanel({ data: { sponsorEmail, sponsorContact }, onClose }: Props) {
  const [isCopied, setCopied] = useState(false);

  function copy() {
    copyText(sponsorEmail);
    setCopied(true);
  }

  return (
    <Overlay visible dim={0.7} onBackdropPress={onClose}>
      <Touchable holdsButtons activeOpacity={1} style={styles.box} onPress={onClose}>
        {!!sponsorEmail && (
          <ContactRow label="查看邮箱" value={sponsorEmail}>
            {isCopied ? (
              <Text style={styles.small}>复制成功</Text>
            ) : (
              <PillButton outlined text="复制" height={30} color={colors.green} onPress={copy} />
            )}
          </ContactRow>
        )}
        {!!sponsorContact && (
          <ContactRow label="拨打电话" value={sponsorContact}>
            <PillButton
              text="拨打"
              height={30}
              color={colors.green}
              onPress={() => ReVoravaduz.call(sponsorContact)}
            />
          </ContactRow>
        )}
      </Touchable>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: {
    width: windowWidth - 40,
    height: 160,
    justifyContent: 'space-evenly',
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  row: { gap: 10 },
  lines: { flex: 1, gap: 4 },
  small: { fontSize: 13, color: colors.muted },
  value: { fontSize: 16, color: colors.ink },
});
