import { useState } from 'react';
import { isIOS } from '@/platform/os';
import { Input, type InputProps } from './Input';

interface Props extends InputProps {
  /** Gets the cleaned text. */
  onChangeText: (price: string) => unknown;
}

/** Keeps the digits and the first point, without a point at the very start. */
function chkPrice(text: string) {
  const [whole = '', ...decimals] = text
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

export function MoneyInput({ onChangeText, ...rest }: Props) {
  const [price, setPrice] = useState('');

  function change(text: string) {
    const cleaned = chkPrice(text);
    setPrice(cleaned);
    onChangeText(cleaned);
  }

  return (
    <Input
      autoFocus
      keyboardType={isIOS ? 'decimal-pad' : 'numeric'}
      placeholderTextColor="#C0C0C0"
      value={price}
      {...rest}
      style={[{ padding: 0 }, rest.style]}
      onChangeText={change}
    />
  );
}
