/*
 * Fills the space of an empty list with a picture, a text and optional buttons. The default text
 * says that the city is not open yet and suggests looking at others.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyPicture } from '@/assets/empty/EmptyPicture';
import { commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { Pill } from './bars';

interface Props {
  text?: string;
  cityLabel?: string;
  /** Without it there is no city button. */
  cityAction?: () => unknown;
  /** A further button. */
  children?: ReactNode;
}

/** Stands in place of the rows of a city that has none. */
export function EmptyCityNotice({
  text = '同城还未开通\n可先查看其他城市',
  cityLabel = '',
  cityAction,
  children,
}: Props) {
  // `cityAction` controls the whole button row, so `children` appear only together with the city
  // button.
  return (
    <View style={styles.notice}>
      <EmptyPicture kind="location" width={130} />
      <Text style={[commonStyles.stateText, styles.text]}>{text}</Text>
      {cityAction && (
        <View style={styles.buttons}>
          <Pill look="white" label={cityLabel} onPress={cityAction} />
          {children}
        </View>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the notice take the spare height of its container, which is what centres it
 * vertically.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  text: { marginTop: 9, lineHeight: 26 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
});
