import { sameId } from '@/app/records/common';
import type { MarketSku, Named, ProductPage } from '../types';

/** A value of a spec, or a group of them. A group goes by its first child's id. */
export interface SpecValue extends Named {
  children?: Named[];
}

export interface SpecRow extends Named {
  values: SpecValue[];
}

/** What the user has set in the picker. */
export interface SkuChoice {
  /** The value's id, by spec id. */
  selected: Record<string, string | undefined>;
  /** None while no SKU has these values. */
  sku?: MarketSku;
  count: number;
}

const valueOf = ({ specs }: MarketSku, specId: string) => specs?.find(({ spec_id }) => spec_id === specId);

function distinctValues(skus: MarketSku[], specId: string): SpecValue[] {
  const values = new Map<string, SpecValue>();
  for (const { spec_id, specvalue_id: _id, specvalue_name: name } of skus.flatMap(
    ({ specs = [] }) => specs,
  )) {
    if (spec_id === specId && _id !== undefined && !values.has(_id)) values.set(_id, { _id, name });
  }
  return [...values.values()];
}

function groupedValues(groups: Record<string, Record<string, string> | undefined>): SpecValue[] {
  return Object.entries(groups).flatMap(([name, names = {}]) => {
    const children = Object.entries(names).map(([_id, child]) => ({ _id, name: child }));
    return children[0] ? [{ _id: children[0]._id, name, children }] : [];
  });
}

/** One row of the picker for each of the product's specs. */
export const getSpecArr = ({ relative = [], strategy, skus = [] }: ProductPage): SpecRow[] =>
  relative.map((spec) => {
    const groups = strategy?.[spec._id];
    return { ...spec, values: groups ? groupedValues(groups) : distinctValues(skus, spec._id) };
  });

export const initialChoice = (sku: MarketSku | undefined): SkuChoice => ({
  selected: Object.fromEntries(sku?.specs?.map(({ spec_id, specvalue_id }) => [spec_id, specvalue_id]) ?? []),
  sku,
  count: 1,
});

export const isSelected = ({ selected }: SkuChoice, row: SpecRow, value: SpecValue) =>
  (value.children ?? [value]).some(({ _id }) => sameId(selected[row._id], _id));

export const selectedValue = (choice: SkuChoice, row: SpecRow) =>
  row.values.find((value) => isSelected(choice, row, value));

/** What the page's "已选" row shows: the last row's value. */
export const choiceText = (choice: SkuChoice, rows: SpecRow[]) =>
  rows.flatMap((row) => selectedValue(choice, row) ?? []).at(-1)?.name ?? '';

export function withValue(choice: SkuChoice, page: ProductPage, specId: string, valueId: string): SkuChoice {
  if (sameId(choice.selected[specId], valueId)) return choice;
  const selected = { ...choice.selected, [specId]: valueId };
  const sku = page.skus?.find((candidate) =>
    page.relative?.every(({ _id }) => sameId(valueOf(candidate, _id)?.specvalue_id, selected[_id])),
  );
  return { ...choice, selected, sku };
}

export const stockOf = ({ sku }: SkuChoice) => Math.max(0, Number(sku?.stock) || 0);

export const withMore = (choice: SkuChoice) =>
  choice.count < stockOf(choice) ? { ...choice, count: choice.count + 1 } : choice;

/** A quantity above the stock drops to the stock at once. */
export const withFewer = (choice: SkuChoice) => ({
  ...choice,
  count: Math.max(1, Math.min(choice.count - 1, stockOf(choice))),
});

/** Why the choice cannot be bought; empty when it can. */
export function getNoCommodityTip(choice: SkuChoice) {
  if (stockOf(choice) === 0) return '已售罄';
  return stockOf(choice) < choice.count ? '库存不够' : '';
}
