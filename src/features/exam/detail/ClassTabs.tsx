/*
 * Draws the two tabs of the class page and reports a tap on the other one. It keeps no state: the
 * page passes the active index in and changes it through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';

/**
 * These numbers are positions in TITLES, so the two must be reordered together. The class page
 * picks its rows by them.
 */
export const ClassTab = { introduction: 0, lessons: 1 };

const TITLES = ['课程介绍', '课程目录'];

interface Props {
  tabIndex: number;
  /** The height of a white band above the titles. */
  band: number;
  onChange: (tabIndex: number) => unknown;
}

/**
 * A tap on the active tab is swallowed, so the page does not build the same list again. The band
 * is padding inside the white bar, which therefore covers the rows scrolling beneath it.
 */
export function ClassTabs({ tabIndex, band, onChange }: Props) {
  return (
    <View style={[styles.bar, { paddingTop: band }]}>
      {TITLES.map((title, index) => (
        <TabButton
          key={title}
          title={title}
          active={index === tabIndex}
          style={styles.tab}
          textStyle={[styles.title, index === tabIndex && styles.active]}
          underlineStyle={styles.underline}
          onPress={() => index !== tabIndex && onChange(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  tab: { width: 110, height: 46 },
  title: { fontSize: 15 },
  active: { fontWeight: '600', color: colors.accent },
  underline: tabUnderline(),
});
