import type { Id } from '@/app/records/common';
import { DropPanel, type DropPanelProps } from './DropPanel';
import { OptionColumn, type Option } from './OptionColumn';

interface Props<Item> extends DropPanelProps {
  options: readonly Item[];
  /** The code of the marked option. */
  selected?: Id;
  /** Also called for the option that is marked already. */
  onSelect: (option: Item) => unknown;
}

/** A drop-down panel of one column, in which a tap is the choice. */
export function OptionDropDown<Item extends Option>({ options, selected, onSelect, ...panel }: Props<Item>) {
  return (
    <DropPanel {...panel}>
      <OptionColumn options={options} selected={selected} onSelect={onSelect} />
    </DropPanel>
  );
}
