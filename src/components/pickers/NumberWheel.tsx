import { useMemo } from 'react';
import { WheelPicker } from './WheelPicker';

interface Props {
  label: string;
  first: number;
  last: number;
  /** Drawn after each number. */
  unit: string;
  /** Read when the wheel is created; a new `key` turns it to another. */
  value: number;
  selectedWidth?: number;
  onChange: (value: number) => void;
}

export function NumberWheel({ label, first, last, unit, value, selectedWidth, onChange }: Props) {
  const rows = useMemo(
    () => Array.from({ length: last - first + 1 }, (_, row) => `${first + row}${unit}`),
    [first, last, unit],
  );
  return (
    <WheelPicker
      accessibilityLabel={label}
      data={rows}
      selectTo={value - first}
      selectedWidth={selectedWidth}
      onRowChange={(row) => first + row !== value && onChange(first + row)}
    />
  );
}
