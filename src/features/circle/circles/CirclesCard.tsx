import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { SectionHeading } from '@/components/uiKit';

type Props = { title?: string; onShowAll: () => unknown; children: ReactNode };

const MARGIN = 10;
export const CARD_WIDTH = windowWidth - 2 * MARGIN;
export const CARD_INSET = 11;

/** One section of the circles tab. */
export function CirclesCard({ title, onShowAll, children }: Props) {
  return (
    <View style={styles.card}>
      <SectionHeading title={title} style={styles.heading} onLink={onShowAll} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: MARGIN,
    marginHorizontal: MARGIN,
    paddingBottom: 14,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  heading: { paddingHorizontal: CARD_INSET },
});
