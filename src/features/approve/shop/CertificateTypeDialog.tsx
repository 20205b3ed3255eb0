/*
 * Offers the certificate types of `shopForm` as rows of a bottom sheet and reports the code of the
 * pressed one.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { colors } from '@/components/styles';
import { Divider, TextButton } from '@/components/uiKit';
import { CERTIFICATE_TYPES } from './shopForm';

interface Props {
  visible?: boolean;
  /**
   * The dialog does not hide itself after a choice; the caller must clear `visible`.
   */
  onChoose: (certificateType: number) => unknown;
  onBackKey: () => unknown;
}

/** It closes only by a choice or, lest the form be lost, by Android's back key. */
export function CertificateTypeDialog({ visible, onChoose, onBackKey }: Props) {
  // Dividers go before each row but the first, so two types get one line between them.
  return (
    <BottomSheet visible={visible} onBackKey={onBackKey}>
      {CERTIFICATE_TYPES.map(({ certificateType, title }, index) => (
        <Fragment key={certificateType}>
          {index > 0 && <Divider thickness={1} />}
          <TextButton text={title} style={styles.row} onPress={() => onChoose(certificateType)} />
        </Fragment>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, fontSize: 16, color: colors.ink },
});
