/*
 * Draws the foot of the shop application: a tick box for the agreement, a link to its text and the
 * submit button. It keeps no state, so the caller owns the tick and has to pass a new `promise`
 * after `onToggle`. Validity changes only the button's colour.
 */
import { StyleSheet, View } from 'react-native';
import { SHOPAPPROVEPROTOCOL } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, PillButton, Text, Touchable } from '@/components/uiKit';
import { SquareTick } from '@/components/widgets/ticks';

interface Props {
  promise: boolean;
  dataIsValid: boolean;
  onToggle: () => unknown;
  /** Also called while the button is grey. */
  onSubmit: () => unknown;
}

/**
 * Box and link are separate touch areas, so opening the agreement does not tick it. Because
 * `onSubmit` fires whatever `dataIsValid` says, the caller must check the form again before
 * sending, as `CompanyApproveScreen` does.
 */
export function AgreementFooter({ promise, dataIsValid, onToggle, onSubmit }: Props) {
  return (
    <View style={[commonStyles.footerEdge, styles.footer]}>
      <View style={[commonStyles.row, styles.agreement]}>
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel="同意协议"
          aria-checked={promise}
          style={styles.box}
          onPress={onToggle}
        >
          <SquareTick ticked={promise} />
        </Touchable>
        <Touchable
          style={commonStyles.row}
          onPress={() => navigation.push('WebView', { uri: SHOPAPPROVEPROTOCOL })}
        >
          <Text style={styles.words}>我同意</Text>
          <Text style={[styles.words, styles.link]}>《店铺认证服务协议》</Text>
        </Touchable>
      </View>
      <PillButton
        text="立即认证"
        height={46}
        color={dataIsValid ? colors.blue : colors.faint}
        onPress={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 24, paddingBottom: 14 + NavBar.IphoneXTH },
  agreement: { justifyContent: 'center' },
  box: { paddingVertical: 13, paddingLeft: 16, paddingRight: 6 },
  words: { fontSize: 13, color: colors.secondary },
  link: { color: colors.blue },
});
