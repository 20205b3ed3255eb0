/*
 * Holds the floating and bar buttons that lead from the classroom pages to the class catalogue and
 * to the study records. The two study record buttons differ only in their looks and share one
 * handler, so the login check is the same for both. The catalogue button needs no login.
 */
import History from 'lucide-react-native/icons/history';
import LayoutList from 'lucide-react-native/icons/layout-list';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { BarButton } from '@/components/bars/BarButton';
import { isIphoneX } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

export const CATALOGUE_BUTTON_WIDTH = 52;

/**
 * The push runs only if passesLogin() returns something truthy; otherwise the tap ends with that
 * call.
 */
const openStudyRecords = () => passesLogin() && navigation.push('StudyRecordList');

/** Floats at the right end of the row of tabs. */
export function CatalogueButton({ top }: { top: number }) {
  return (
    <Touchable
      style={[commonStyles.center, styles.catalogue, { top }]}
      onPress={() => navigation.push('ClassCate')}
    >
      <LayoutList size={15} color={colors.ink} />
      <Text style={styles.catalogueText}>目录</Text>
    </Touchable>
  );
}

export function StudyRecordBarButton() {
  return <BarButton label="学习记录" icon={History} onPress={openStudyRecords} />;
}

/**
 * Sits flush with the right edge, rounded on its left side only. Its distance from the bottom
 * grows by 34, from 40 to 74, where isIphoneX() holds.
 */
export function FloatingStudyRecordButton() {
  return (
    <Touchable
      style={[commonStyles.row, styles.records, { bottom: isIphoneX() ? 74 : 40 }]}
      onPress={openStudyRecords}
    >
      <History size={14} color={colors.white} />
      <Text style={styles.recordsText}>学习记录</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  catalogue: { position: 'absolute', right: 0, width: CATALOGUE_BUTTON_WIDTH, height: 32 },
  catalogueText: { fontSize: 10, color: colors.ink },
  records: {
    position: 'absolute',
    right: 0,
    width: 89,
    height: 30,
    gap: 4,
    paddingLeft: 12,
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
    backgroundColor: colors.ink,
  },
  recordsText: { fontSize: 12, color: colors.white },
});
