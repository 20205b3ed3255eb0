import { useState } from 'react';
import { getCities, getCounties, getProvinces, type Region } from '@/app/regions';
import { WheelPicker } from './WheelPicker';
import { WheelSheet, type WheelDialogProps } from './WheelSheet';

export interface WheelAddress {
  provinceCode: string;
  cityCode: string;
  countyCode: string;
  /** The names of the province, the city and the county. */
  addressText: string[];
  /** The province's name, which is what the forms show. */
  cityName: string;
}

type Props = WheelDialogProps<WheelAddress>;

type Wheel = { regions: Region[]; chosen: Region };

const LABELS = ['省份', '城市', '区县'];
const NOWHERE: Region = { code: '', name: '' };

const wheelAt = (regions: Region[], row = 0): Wheel => ({ regions, chosen: regions[row] ?? NOWHERE });

/** Adds the wheels that are missing on the right, each at its first row. */
function completed([province = wheelAt(getProvinces()), ...below]: Wheel[]): [Wheel, Wheel, Wheel] {
  const city = below[0] ?? wheelAt(getCities(province.chosen.code));
  return [province, city, below[1] ?? wheelAt(getCounties(city.chosen.code))];
}

/** Province, city and county on three wheels. Every opening starts at the first of each. */
export function CityPickerDialog(props: Props) {
  return props.visible ? <CityWheels {...props} /> : null;
}

function CityWheels({ onCancel, custom }: Props) {
  const [wheels, setWheels] = useState(() => completed([]));

  function confirm() {
    const [{ chosen: province }, { chosen: city }, { chosen: county }] = wheels;
    custom({
      provinceCode: province.code,
      cityCode: city.code,
      countyCode: county.code,
      addressText: [province.name, city.name, county.name],
      cityName: province.name,
    });
  }

  return (
    <WheelSheet onCancel={onCancel} onConfirm={confirm}>
      {wheels.map(({ regions }, level) => (
        <WheelPicker
          key={level}
          accessibilityLabel={LABELS[level]}
          data={regions}
          onRowChange={(row) =>
            setWheels((held) => completed([...held.slice(0, level), wheelAt(regions, row)]))
          }
        />
      ))}
    </WheelSheet>
  );
}
