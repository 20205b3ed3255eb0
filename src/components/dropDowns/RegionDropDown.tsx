import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { getLocatedCity, getProvinces, type LocatedCity, type Region } from '@/app/regions';
import { toastError } from '@/app/toast';
import { commonStyles } from '../styles';
import { DropPanel, type DropPanelProps } from './DropPanel';
import { OptionColumn } from './OptionColumn';
import {
  ANY_CODE,
  choiceOfLocated,
  cityRows,
  countyRows,
  isRegionSet,
  type RegionChoice,
} from './regionChoice';
import { ResetConfirmBar } from './ResetConfirmBar';

const FIRST_ROWS = { located: '默认定位', country: '全国' };

export interface RegionDropDownProps extends DropPanelProps {
  /** A row above the provinces, which is marked at first. */
  firstRow?: keyof typeof FIRST_ROWS;
  /** Otherwise "重置" asks for the position again. */
  locatesOnce?: boolean;
  /** Adds the column of districts. */
  withCounties?: boolean;
  /** A tap on the bare part of a column does not close it. */
  staysOpen?: boolean;
  /** Called by "确定". With nothing marked, that button calls `closeAlert`. */
  selectedCity: (choice: RegionChoice) => unknown;
  /** Called after the user has been told that there is no located city to confirm. */
  onUnlocated?: () => unknown;
}

/** Provinces beside their cities. It keeps its marks while hidden; a new `key` clears them. */
export function RegionDropDown(props: RegionDropDownProps) {
  const { firstRow, locatesOnce, withCounties, staysOpen, selectedCity, onUnlocated, ...panel } = props;
  const [marks, setMarks] = useState<RegionChoice>({});
  const [located, setLocated] = useState<LocatedCity>();
  const [resets, setResets] = useState(0);
  const provinceColumn = useRef<ScrollView>(null);
  const showsLocated = firstRow === 'located' && !isRegionSet(marks.provinceCode);

  useEffect(() => {
    if (firstRow === 'located') void getLocatedCity().then((city) => city && setLocated(city));
  }, [firstRow, resets]);

  const markProvince = ({ code, name }: Region) =>
    setMarks({ provinceCode: code, provinceName: name, cityCode: ANY_CODE, cityName: '' });

  const markCity = ({ code, name }: Region) =>
    setMarks({
      ...marks,
      cityCode: code,
      cityName: name,
      ...(withCounties && { countyCode: ANY_CODE, countyName: '' }),
    });

  function reset() {
    setMarks({});
    if (!locatesOnce) setResets(resets + 1);
    provinceColumn.current?.scrollTo({ y: 0, animated: true });
  }

  function confirm() {
    if (isRegionSet(marks.provinceCode)) return selectedCity(marks);
    if (firstRow === 'country') return selectedCity({ provinceCode: 0, provinceName: FIRST_ROWS.country });
    if (!firstRow) return panel.closeAlert();
    if (located) return selectedCity({ ...choiceOfLocated(located), ...(withCounties && { countyCode: 0 }) });
    toastError('定位失败，请选择其他城市');
    return onUnlocated?.();
  }

  if (!panel.visible) return null;
  const onBarePress = staysOpen ? undefined : panel.closeAlert;
  const firstRows = firstRow ? [{ code: ANY_CODE, name: FIRST_ROWS[firstRow] }] : [];

  return (
    <DropPanel {...panel}>
      <View style={styles.columns}>
        <OptionColumn
          ref={provinceColumn}
          side
          options={[...firstRows, ...getProvinces()]}
          selected={marks.provinceCode ?? ANY_CODE}
          style={withCounties ? commonStyles.fill : styles.provinces}
          onSelect={markProvince}
          onBarePress={onBarePress}
        />
        {showsLocated ? (
          <OptionColumn
            options={[{ code: ANY_CODE, name: located?.cityName ?? '定位失败' }]}
            selected={ANY_CODE}
            style={commonStyles.fill}
            onSelect={onBarePress}
            onBarePress={onBarePress}
          />
        ) : (
          <OptionColumn
            key={marks.provinceCode}
            options={cityRows(marks)}
            selected={marks.cityCode}
            style={commonStyles.fill}
            onSelect={markCity}
            onBarePress={onBarePress}
          />
        )}
        {withCounties && (
          <OptionColumn
            key={`in-${marks.cityCode}`}
            options={countyRows(marks)}
            selected={marks.countyCode}
            style={commonStyles.fill}
            onSelect={({ code, name }) => setMarks({ ...marks, countyCode: code, countyName: name })}
            onBarePress={onBarePress}
          />
        )}
      </View>
      <ResetConfirmBar onReset={reset} onConfirm={confirm} />
    </DropPanel>
  );
}

const styles = StyleSheet.create({
  columns: { height: 275, flexShrink: 1, flexDirection: 'row' },
  provinces: { width: 128, flexGrow: 0, flexShrink: 0 },
});
