/*
 * Building blocks for the management screen: a titled card for rows, a coloured status text, and a
 * strip of the shop's latest-listed works sized to fit one line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyWork } from '@/app/api/companyPictures';
import { AddTile } from '@/components/forms/pictureGridParts';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { Standing } from './hubTexts';

const THUMBNAILS = 5;
const GAP = 5;
/**
 * Four margins go off the width: the section's two outside the card and the strip's two inside it.
 * Were the window 390 wide and `pageMargin2` 15, the squares would be (390 - 60 - 20) / 5 = 62.
 */
const SIDE = (windowWidth - 4 * pageMargin2 - (THUMBNAILS - 1) * GAP) / THUMBNAILS;

export function HubSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.card}>
        <View style={styles.rows}>{children}</View>
      </View>
    </View>
  );
}

export const StandingText = ({ text, color }: Standing) => (
  <Text style={[styles.standing, { color }]}>{text}</Text>
);

/**
 * Never holds more than five squares. Three works give three thumbnails and the add tile; with
 * five or more, the first five fill the line and the tile is gone, so adding is then up to the
 * works page.
 */
export function WorksStrip({ works = [], onAdd }: { works?: CompanyWork[]; onAdd: () => unknown }) {
  return (
    <View style={[commonStyles.row, styles.strip]}>
      {works.slice(0, THUMBNAILS).map(({ image }, index) => (
        <NetImage key={index} source={image} style={styles.thumbnail} />
      ))}
      {works.length < THUMBNAILS && (
        <Touchable accessibilityLabel="添加图片" style={styles.thumbnail} onPress={onAdd}>
          <AddTile glyph="plus" radius={4} inset={false} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: pageMargin2 },
  title: { marginTop: 22, marginBottom: 12, fontSize: 17, fontWeight: '600', color: colors.ink },
  card: {
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0,0,0,0.08)',
  },
  // Tucks the last row's line out of the card.
  rows: { marginBottom: -1 },
  standing: { fontSize: 14 },
  strip: { gap: GAP, padding: pageMargin2 },
  thumbnail: { width: SIDE, height: SIDE, borderRadius: 4 },
});
