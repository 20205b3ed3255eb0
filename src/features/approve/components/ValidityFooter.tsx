import { StyleSheet, View } from 'react-native';
import type { CertificationValidity } from '@/app/api/certification';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NavBar, PillButton, Text } from '@/components/uiKit';
import { Validity } from '../types';

interface Props {
  validity: CertificationValidity;
  /** The certification's name, which begins the label. */
  name: string;
  /** Follows "已过期". */
  expiredNote?: string;
  /** In red after the name, in place of the state. */
  warning?: string;
  buttonText: string;
  /** Greys the button although the certification is not simply valid. */
  quiet?: boolean;
  /** Not called while the certification is simply valid. */
  onRenew: () => unknown;
}

const DAY = 'YYYY年MM月DD日';

function labelOf({ validity, name, expiredNote = '' }: Props) {
  switch (validity.certificationStatus) {
    case Validity.valid:
      return `${name}有效期：`;
    case Validity.expiring:
      return `${name}将在${validity.certificationRemainDay ?? 0}天后过期：`;
    case Validity.expired:
      return `${name}已过期${expiredNote}：`;
    default:
      return '';
  }
}

/** The period for which a certification is held, and the button that renews it. */
export function ValidityFooter(props: Props) {
  const { validity, name, warning, buttonText, quiet, onRenew } = props;
  const { certificationStatus, certificationTime, certificationEndTime } = validity;
  const isValid = certificationStatus === Validity.valid;
  const dates = [certificationTime, certificationEndTime].map((time) => dateStrFormat(time, DAY));
  return (
    <View style={styles.footer}>
      <View style={[commonStyles.row, styles.bar]}>
        {certificationTime !== 0 && (
          <View style={styles.period}>
            <Text style={styles.label}>
              {warning ? name : labelOf(props)}
              {!!warning && <Text style={styles.warning}>{warning}</Text>}
            </Text>
            {dates.some(Boolean) && <Text style={styles.dates}>{dates.join('-')}</Text>}
          </View>
        )}
        <PillButton
          text={buttonText}
          height={38}
          color={isValid || quiet ? colors.faint : colors.blue}
          style={styles.button}
          onPress={isValid ? undefined : onRenew}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingBottom: NavBar.IphoneXTH, boxShadow: '0 -1px 6px rgba(0,0,0,0.07)' },
  bar: { height: 60, justifyContent: 'flex-end', paddingHorizontal: pageMargin2 },
  period: { flex: 1, gap: 3 },
  label: { fontSize: 13, fontWeight: '600', color: colors.ink },
  warning: { color: colors.red },
  dates: { fontSize: 11, color: colors.muted },
  button: { width: 96 },
});
