import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, Text, Touchable } from '@/components/uiKit';
import { ALL_POSITIONS, getFanJobListWithAll, getJobListWithAll } from '../positions';

interface Props {
  visible?: boolean;
  /** Empty for every position. */
  selected: string;
  /** Gets the label as shown. */
  selectedJob: (label: string) => unknown;
}

/** The position filter. */
export function JobsTabView({ visible, selected, selectedJob }: Props) {
  const labels = isTattoo(useOwnerInfo()) ? getJobListWithAll() : getFanJobListWithAll();
  if (!visible) return null;
  return (
    <View style={styles.panel}>
      <Divider />
      {labels.map((label) => {
        const isChosen = label === (selected || ALL_POSITIONS);
        return (
          <Fragment key={label}>
            <Touchable aria-selected={isChosen} style={styles.row} onPress={() => selectedJob(label)}>
              <Text style={[styles.label, isChosen && styles.chosen]}>{label}</Text>
            </Touchable>
            <Divider />
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: colors.white },
  row: { height: 50, justifyContent: 'center', paddingHorizontal: pageMargin2 },
  label: { fontSize: 14 },
  chosen: { color: colors.accent },
});
