/*
 * Two wheels share the state here: the province wheel decides which cities the other one holds.
 * Turning the provinces rebuilds the city list at its first row, while turning the cities changes
 * only their row. Confirming merges both choices into one object. The state belongs to the picker
 * and not to the sheet, so hiding it keeps both rows as long as the picker stays mounted.
 */
import { useState } from 'react';
import { sameId, type RegionCode } from '@/app/records/common';
import { getCities, getProvinces, type Region } from '@/app/regions';
import { WheelPicker } from './WheelPicker';
import { WheelSheet } from './WheelSheet';

/** The chosen city, with its province. */
export interface ProvinceCityChoice extends Region {
  provinceCode: string;
  provinceName: string;
}

interface Props {
  visible?: boolean;
  /** Where the wheels start; read once. A missing or unknown code is the wheel's first row. */
  selectedProvince?: { code?: RegionCode };
  selectedCity?: { code?: RegionCode };
  onCancel: () => unknown;
  onConfirm: (choice: ProvinceCityChoice) => unknown;
}

type Wheel = { regions: Region[]; row: number };

function wheelOn(regions: Region[], start?: RegionCode): Wheel {
  const row = regions.findIndex(({ code }) => sameId(code, start));
  // `findIndex` gives -1 when no code matches, which becomes row 0.
  return { regions, row: Math.max(0, row) };
}

/**
 * On an empty list this is a blank region, so `confirm` still has fields to read.
 */
const chosenOn = ({ regions, row }: Wheel) => regions[row] ?? { code: '', name: '' };

/** Provinces and their cities on two wheels, which keep their positions between openings. It never hides itself. */
export function ProvinceCityPicker({ visible, selectedProvince, selectedCity, onCancel, onConfirm }: Props) {
  const [provinces, setProvinces] = useState(() => wheelOn(getProvinces(), selectedProvince?.code));
  const [cities, setCities] = useState(() =>
    wheelOn(getCities(chosenOn(provinces).code), selectedCity?.code),
  );
  // Stays below the hooks, which React needs to run on every render, hidden or not.
  if (!visible) return null;

  function turnProvinces(row: number) {
    // A wheel also reports when it settles on the row it already had. Going on would then throw
    // away the chosen city.
    if (row === provinces.row) return;
    // Keeps the same `regions` array, because the wheel goes back to its first row when it gets
    // another one.
    const turned = { ...provinces, row };
    setProvinces(turned);
    // Reads from `turned`, since `provinces` still holds the old row until the next render.
    setCities(wheelOn(getCities(chosenOn(turned).code)));
  }

  function confirm() {
    const { code, name } = chosenOn(provinces);
    // The city fills the plain `code` and `name`; the province goes under its own two names.
    onConfirm({ provinceName: name, provinceCode: code, ...chosenOn(cities) });
  }

  return (
    <WheelSheet onCancel={onCancel} onConfirm={confirm}>
      <WheelPicker
        accessibilityLabel="省份"
        data={provinces.regions}
        selectTo={provinces.row}
        onRowChange={turnProvinces}
      />
      <WheelPicker
        accessibilityLabel="城市"
        data={cities.regions}
        selectTo={cities.row}
        onRowChange={(row) => setCities((held) => ({ ...held, row }))}
      />
    </WheelSheet>
  );
}
