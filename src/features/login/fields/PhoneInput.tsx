/*
 * Keeps a phone number and its calling code together, and tells the form after each change whether
 * the two fit. Typing, clearing, choosing a code and calls through the ref all end in `fill`,
 * which strips the text to digits, stores both values and reports. A code comes either from the
 * picker sheet or, by a bus event, from the list screen.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useImperativeHandle, useState, type Ref } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { useBusEventOnTop } from '@/components/hooks';
import { colors } from '@/components/styles';
import { DEFAULT_COUNTRY_CODE, isValidPhoneNum, lengthsOf, maxLengthOf } from '../countryCodes';
import { phoneDigits, replaceNonNumeric } from '@/app/phoneText';
import { CallingCodePicker } from './CallingCodePicker';
import { ClearButton, CountryCodeButton, FieldDivider, FieldInput, FieldRow } from './parts';

/** What a reference to the field holds. */
export interface PhoneInput {
  /** The digits, unchecked. */
  getValue(): string;
  getCountryCode(): number;
  clearText(): void;
  fill(phoneNum: string, countryCode?: number): void;
}

interface Props {
  /** The number shown at first. */
  value?: string;
  placeholder?: string;
  /** Hears after every change whether the number has a length that its country allows. */
  validatedPhoneNum?: (isValid: boolean) => unknown;
  /** Chooses the code in a sheet, which keeps the number, instead of on the list screen. */
  usesPicker?: boolean;
  /** A white pill without a clear button. */
  white?: boolean;
  autoFocus?: boolean;
  ref?: Ref<PhoneInput>;
}

export function PhoneInput(props: Props) {
  const {
    value: firstValue = '',
    placeholder = '输入手机号码',
    validatedPhoneNum,
    usesPicker,
    white,
    autoFocus,
    ref,
  } = props;
  // Read at mounting only, and not reported to `validatedPhoneNum`. A later change of the prop has
  // no effect, so use `fill` through the ref.
  const [value, setValue] = useState(String(firstValue));
  const [countryCode, setCountryCode] = useState<number>(DEFAULT_COUNTRY_CODE);
  const [maxLength, setMaxLength] = useState(maxLengthOf(DEFAULT_COUNTRY_CODE));
  const [picking, setPicking] = useState(false);

  // Judges by the code and digits it was given, as the state still holds the old ones until the
  // next render. Without a code the current one stays.
  const fill = (text: string, code = countryCode) => {
    const digits = replaceNonNumeric(text);
    setValue(digits);
    setCountryCode(code);
    validatedPhoneNum?.(isValidPhoneNum(code, digits));
  };
  // Depends on the lengths that the current code allows, so it must be built anew whenever the
  // code changes.
  const national = (text: string) => phoneDigits(text, countryCode, lengthsOf(countryCode));
  const clearText = () => fill('');
  const chooseCode = () =>
    usesPicker ? setPicking(true) : navigation.push('PhoneCountryCodeList', { countryCode });

  // A code from the list screen empties the number, and the form then hears about the empty text.
  // The code is turned into a number first, as it may arrive as a string.
  useBusEventOnTop('countryCodeSelected', ({ code }) => {
    setMaxLength(maxLengthOf(Number(code)));
    fill('', Number(code));
  });

  // Renewed on each render, so that a form reads the current values and not those of the first
  // render.
  useImperativeHandle(ref, () => ({
    getValue: () => value,
    getCountryCode: () => countryCode,
    clearText,
    fill,
  }));

  return (
    <FieldRow pill={white}>
      <CountryCodeButton
        countryCode={countryCode}
        icon={white && <Smartphone size={17} color={colors.muted} />}
        onPress={chooseCode}
      />
      <FieldDivider />
      <FieldInput
        autoFocus={autoFocus}
        keyboardType="numeric"
        autoComplete="tel"
        placeholder={placeholder}
        maxLength={maxLength}
        clean={national}
        value={value}
        onChangeText={(text) => fill(national(text))}
      />
      {!white && value !== '' && <ClearButton onPress={clearText} />}
      <CallingCodePicker
        visible={picking}
        onPick={(code) => fill(value, code)}
        onClose={() => setPicking(false)}
      />
    </FieldRow>
  );
}

/**
 * `usesPicker` is left out of the props, so here the code is chosen on the list screen.
 */
export function WhitePhoneInput(props: Omit<Props, 'white' | 'usesPicker'>) {
  return <PhoneInput {...props} white />;
}
