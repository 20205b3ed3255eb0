/*
 * Offers a region in three columns, each filled from the code marked in the one before it. The
 * component keeps no choice of its own: a tap goes out through `onMark` or `onApply` and comes
 * back as a new `marked`. Marking leaves the menu open with the next column filled, while applying
 * ends the choice.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getCities, getCounties, getProvinces, type Region } from '@/app/regions';
import { DropPanel, type DropPanelProps } from '@/components/dropDowns/DropPanel';
import { OptionColumn } from '@/components/dropDowns/OptionColumn';
import { ANY_CODE } from '@/components/dropDowns/regionChoice';
import { commonStyles } from '@/components/styles';
import type { SalesRegion } from './listRules';

interface Props extends DropPanelProps {
  marked: SalesRegion;
  /** Begins the cities and the districts with "全部". */
  withWhole?: boolean;
  /** Above the provinces. */
  header?: ReactNode;
  /** A tap on a province or a city, which only opens the next column. */
  onMark: (region: SalesRegion) => unknown;
  /**
   * With `withWhole`, the city or the district handed over may be `ANY_CODE` instead of a real
   * code.
   */
  onApply: (region: SalesRegion) => unknown;
}

const WHOLE: Region = { code: ANY_CODE, name: '全部' };

/** Provinces, cities and districts. A district or a "全部" row is the choice. */
export function RegionMenu({ marked, withWhole, header, onMark, onApply, ...panel }: Props) {
  if (!panel.visible) return null;
  const { provinceCode, cityCode, countyCode } = marked;
  // An empty column stays empty: before a province is marked, a lone "全部" would offer a choice
  // within nothing.
  const rows = (regions: Region[]) => (withWhole && regions.length > 0 ? [WHOLE, ...regions] : regions);

  // The "全部" row ends the choice at once and clears the district, as there is no single city left
  // for it to belong to. A real city is only marked, with `countyCode` carried along until a
  // district is tapped.
  const setCity = ({ code }: Region) =>
    code === ANY_CODE
      ? onApply({ provinceCode, cityCode: code, countyCode: '' })
      : onMark({ provinceCode, cityCode: code, countyCode });

  // The keys contain the parent's code, so marking another province or city mounts a fresh column
  // instead of reusing the old one. A tap on a province clears both lower codes, since they belong
  // to the province before.
  return (
    <DropPanel {...panel} style={styles.panel}>
      <OptionColumn
        side
        header={header}
        options={getProvinces()}
        selected={provinceCode}
        style={commonStyles.fill}
        onSelect={({ code }) => onMark({ provinceCode: code, cityCode: '', countyCode: '' })}
      />
      <OptionColumn
        key={`in-${provinceCode}`}
        options={rows(getCities(provinceCode))}
        selected={cityCode}
        style={commonStyles.fill}
        onSelect={setCity}
      />
      <OptionColumn
        key={`of-${cityCode}`}
        options={rows(getCounties(cityCode))}
        selected={countyCode}
        style={commonStyles.fill}
        onSelect={({ code }) => onApply({ provinceCode, cityCode, countyCode: code })}
      />
    </DropPanel>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: 'row', marginBottom: 150 },
});
