import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyPicture, type EmptyKind } from '@/assets/empty/EmptyPicture';
import { commonStyles } from '../styles';
import { Text } from './Text';

interface Props {
  kind: EmptyKind;
  text?: string;
  /** The picture's. */
  width?: number;
  /** The room above it. Without one it is centred in a parent that grows. */
  top?: number;
  /** Drawn below, such as a button. */
  children?: ReactNode;
}

/** A picture in place of content that is not there. */
export function EmptyState({ kind, text, width, top, children }: Props) {
  return (
    <View style={[styles.column, top === undefined ? styles.centred : { paddingTop: top }]}>
      <EmptyPicture kind={kind} width={width} />
      {!!text && <Text style={commonStyles.stateText}>{text}</Text>}
      {children}
    </View>
  );
}

/** Stands in place of a search's results. */
export const NoResults = () => <EmptyState kind="search" width={214} top={70} />;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingBottom: 30 },
  centred: { flexGrow: 1, justifyContent: 'center', paddingBottom: 80 },
});
