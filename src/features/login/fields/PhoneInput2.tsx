import { useImperativeHandle, useState, type Ref } from 'react';
import { DEFAULT_COUNTRY_CODE } from '../countryCodes';
import { CallingCodePicker } from './CallingCodePicker';
import { checked } from './checks';
import { CountryCodeButton, FieldDivider, FieldInput, FieldRow } from './parts';

/** What a reference to the field holds. */
export interface PhoneInput2 {
  /** Throws when there is no number. */
  getValue(): string;
  getCountryCode(): string;
}

interface Props {
  value?: string;
  placeholder?: string;
  ref?: Ref<PhoneInput2>;
}

/** Shows a number that cannot be edited. Only its calling code can be changed. */
export function PhoneInput2({ value = '', placeholder = '手机号', ref }: Props) {
  const [countryCode, setCountryCode] = useState<number>(DEFAULT_COUNTRY_CODE);
  const [picking, setPicking] = useState(false);

  useImperativeHandle(ref, () => ({
    getValue: () => checked('phone', value),
    getCountryCode: () => String(countryCode),
  }));

  return (
    <FieldRow>
      <CountryCodeButton countryCode={countryCode} onPress={() => setPicking(true)} />
      <FieldDivider />
      <FieldInput
        editable={false}
        keyboardType="numeric"
        maxLength={11}
        placeholder={placeholder}
        value={value}
      />
      <CallingCodePicker visible={picking} onPick={setCountryCode} onClose={() => setPicking(false)} />
    </FieldRow>
  );
}
