import { useImperativeHandle, useState, type Ref } from 'react';
import { SelectCity } from '@/app/host/SelectCity';
import { parseRecord } from '@/app/json';
import type { RegionCode } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isIOS } from '@/platform/os';
import { ProvinceCityPicker } from './ProvinceCityPicker';

interface CityCodes {
  provinceCode?: RegionCode;
  cityCode: RegionCode;
}

export interface CityChooser {
  open(): unknown;
}

interface Props {
  ref: Ref<CityChooser>;
  /** Where the wheels start. */
  home: Pick<UserInfo, 'province' | 'city'>;
  /** Not called for a cancelled or unreadable answer. */
  onChoose: (codes: CityCodes) => unknown;
}

/** Asks for a city: on two wheels under iOS, with the host's picker under Android. */
export function CityChooser({ ref, home, onChoose }: Props) {
  const [visible, setVisible] = useState(false);

  async function askHost() {
    const answer = await SelectCity.selectProvinceAndCity().catch(() => undefined);
    const { provinceCode, cityCode } = parseRecord<CityCodes>(answer);
    if (cityCode) onChoose({ provinceCode, cityCode });
  }

  useImperativeHandle(ref, () => ({ open: isIOS ? () => setVisible(true) : askHost }));

  if (!isIOS) return null;
  return (
    <ProvinceCityPicker
      visible={visible}
      selectedProvince={{ code: home.province }}
      selectedCity={{ code: home.city }}
      onCancel={() => setVisible(false)}
      onConfirm={({ provinceCode, code }) => {
        setVisible(false);
        onChoose({ provinceCode, cityCode: code });
      }}
    />
  );
}
