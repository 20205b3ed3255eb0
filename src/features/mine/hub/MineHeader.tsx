/*
 * Lays out the coloured top of the mine page: a bar with the scan and home buttons, the user row
 * passed as children, and a line of counters. It holds no state and knows nothing of who is signed
 * in; the callers decide that through the counters and handlers they pass, which is how signed-in
 * users and visitors share it.
 */
import ScanLine from 'lucide-react-native/icons/scan-line';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, NavBar, Text, Touchable } from '@/components/uiKit';
import type { Counter } from './counters';

interface Props {
  /**
   * The label serves as the React key, so no two counters may have the same one.
   */
  counters: Counter[];
  /** The height of the foot that the next section lies over. */
  overlap: number;
  onHomePress: () => unknown;
  /** Adds the scan button. */
  onScanPress?: () => unknown;
  /** The user row. */
  children: ReactNode;
}

export const SOFT_WHITE = 'rgba(255,255,255,0.65)';

/** Lies at the header's upper left. The write-off guide draws it again, at the same place. */
export function ScanLabel() {
  // Has no press handler of its own. MineHeader wraps it in a Touchable, and a second drawing
  // elsewhere stays a mere picture.
  return (
    <View style={[commonStyles.row, styles.scan]}>
      <ScanLine size={19} color={colors.white} />
      <Text style={styles.barText}>扫码核销</Text>
    </View>
  );
}

export function MineHeader({ counters, overlap, onHomePress, onScanPress, children }: Props) {
  // The overlap is added as padding below the counters, so that the section drawn over the foot
  // does not cover them.
  return (
    <View style={[styles.header, { paddingBottom: overlap }]}>
      <ScreenBackground />
      <View style={[commonStyles.row, styles.bar]}>
        {onScanPress && (
          <Touchable onPress={onScanPress}>
            <ScanLabel />
          </Touchable>
        )}
        <Touchable style={[commonStyles.row, styles.home]} onPress={onHomePress}>
          <Text style={styles.barText}>我的主页</Text>
          <Arrow size={14} color={colors.white} />
        </Touchable>
      </View>
      {children}
      <View style={commonStyles.row}>
        {counters.map(({ label, value, open }) => (
          <Touchable key={label} style={styles.counter} onPress={open}>
            <Text style={styles.value}>{value || 0}</Text>
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The automatic left margin keeps the home button at the right edge whether or not the scan button
 * is there. Its radius of 14 is half its height of 28 and is set on the left corners alone, since
 * the right side meets the screen's edge.
 */
const styles = StyleSheet.create({
  header: { paddingTop: NavBar.statusBarH },
  bar: { height: NavBar.height },
  scan: { height: NavBar.height, gap: 6, paddingHorizontal: pageMargin2 },
  home: {
    height: 28,
    marginLeft: 'auto',
    paddingLeft: 13,
    paddingRight: 8,
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    backgroundColor: 'rgba(255,255,255,0.14)',
  },
  barText: { fontSize: 13, color: colors.white },
  counter: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 16 },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  label: { fontSize: 12, color: SOFT_WHITE },
});
