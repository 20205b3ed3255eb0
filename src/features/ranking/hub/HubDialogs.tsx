/*
 * Renders the drop-down panels of the hub's filter bar and reports each choice to its parent,
 * which holds the filters. At most one panel is visible, the one named by `open`. The option lists
 * draw their selection from the filters, whereas the region and style panels are keyed by
 * `resets`, so a new count mounts them afresh and drops what they held.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropPanel, type DropPanelProps } from '@/components/dropDowns/DropPanel';
import { OptionDropDown } from '@/components/dropDowns/OptionDropDown';
import { RegionDropDown } from '@/components/dropDowns/RegionDropDown';
import type { RegionChoice } from '@/components/dropDowns/regionChoice';
import { ResetConfirmBar } from '@/components/dropDowns/ResetConfirmBar';
import { colors, pageMargin2 } from '@/components/styles';
import { Chip, Text } from '@/components/uiKit';
import { STYLES } from '@/features/login/wizard/catalogues';
import { RankListType, RankOrder } from '../types';
import {
  certifications,
  chosenCode,
  IDENTITIES,
  NO_STYLE,
  ORDERS,
  type Choice,
  type HubDialog,
  type HubFilters,
} from './hubFilters';

interface Props extends Omit<DropPanelProps, 'visible'> {
  /**
   * Undefined hides all the panels.
   */
  open?: HubDialog;
  filters: HubFilters;
  /** How often an identity has been chosen. Each time clears the marks of the other dialogs. */
  resets: number;
  onIdentity: (choice: Choice) => unknown;
  onRegion: (choice: RegionChoice) => unknown;
  /**
   * Receives only the filter that changed; merging it into the rest is left to the parent.
   */
  onFilter: (change: Partial<HubFilters>) => unknown;
}

/**
 * The codes count from 1, so the first style has code "1". The chips compare choices by identity,
 * so this list must be built once; objects made anew on a render would no longer equal the marked
 * one.
 */
const STYLE_CHOICES = STYLES.map((name, place): Choice => ({ name, code: String(place + 1) }));

/** A tap only marks a style. The mark stays while the dialog is hidden, confirmed or not. */
function RankingStyleDialog({
  selectedItem,
  ...panel
}: DropPanelProps & { selectedItem: (choice: Choice) => unknown }) {
  // `NO_STYLE` is not among the chips, so at first none is lit. Reset only goes back to this mark;
  // the list changes when the user confirms.
  const [marked, setMarked] = useState(NO_STYLE);
  return (
    <DropPanel {...panel}>
      <Text style={styles.title}>风格选择</Text>
      <View pointerEvents="box-none" style={styles.chips}>
        {STYLE_CHOICES.map((choice) => (
          <Chip
            key={choice.code}
            text={choice.name}
            look={choice === marked ? 'accent' : 'plain'}
            selected={choice === marked}
            onPress={() => setMarked(choice)}
          />
        ))}
      </View>
      <ResetConfirmBar onReset={() => setMarked(NO_STYLE)} onConfirm={() => selectedItem(marked)} />
    </DropPanel>
  );
}

/** The five panels that hang from the hub's filter bar. */
export function HubDialogs({ open, filters, resets, onIdentity, onRegion, onFilter, ...panel }: Props) {
  // Later properties win in a spread, so `visible` is set here for each panel whatever the shared
  // props contain.
  const panelOf = (dialog: HubDialog) => ({ ...panel, visible: open === dialog });
  // The standard order shows as selected only while `resets` is 0. After a change of identity no
  // order is marked until the user picks one, although the list is still sorted somehow. The
  // identity panel has no such state and falls back to tattooists.
  return (
    <>
      <OptionDropDown
        {...panelOf('identity')}
        options={IDENTITIES}
        selected={chosenCode(filters.selectedTattoo) ?? RankListType.tattooists}
        onSelect={onIdentity}
      />
      <RegionDropDown
        key={`region-${resets}`}
        {...panelOf('region')}
        firstRow="located"
        withCounties
        selectedCity={onRegion}
      />
      <OptionDropDown
        {...panelOf('auth')}
        options={certifications(filters)}
        selected={filters.selectedAuth.code}
        onSelect={(selectedAuth) => onFilter({ selectedAuth })}
      />
      <RankingStyleDialog
        key={`style-${resets}`}
        {...panelOf('style')}
        selectedItem={(selectedStyle) => onFilter({ selectedStyle })}
      />
      <OptionDropDown
        {...panelOf('sort')}
        options={ORDERS}
        selected={chosenCode(filters.selectedSort) ?? (resets === 0 ? RankOrder.standard : undefined)}
        onSelect={(selectedSort) => onFilter({ selectedSort })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 15,
    marginHorizontal: pageMargin2,
    fontSize: 13,
    color: colors.muted,
    pointerEvents: 'none',
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: pageMargin2 },
});
