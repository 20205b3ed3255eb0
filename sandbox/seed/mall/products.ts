import type { MarketCategory, SkuSpec } from '@/features/market/types';
import type { Product, Sku, Spu } from './Shelf';

export interface ProductDraft extends Omit<Spu, 'relative'> {
  /** The values of each spec, by its name. Every combination becomes a SKU. */
  specs: Record<string, string[]>;
  /** The fields of the SKU at this position. */
  sku: (index: number) => Pick<Sku, 'pic' | 'price'> & Partial<Sku>;
}

/** Specs and their values are known by their names. */
export const specId = (name: string) => `spec-${name}`;
export const valueId = (name: string) => `value-${name}`;

function combinations(specs: ProductDraft['specs']) {
  return Object.entries(specs).reduce<SkuSpec[][]>(
    (heads, [name, values]) =>
      heads.flatMap((head) =>
        values.map((value) => [
          ...head,
          { spec_id: specId(name), spec_name: name, specvalue_id: valueId(value), specvalue_name: value },
        ]),
      ),
    [[]],
  );
}

/** The SKUs of the product "goods-3" are "goods-3-1", "goods-3-2" and so on. */
export function productOf({ specs, sku, ...spu }: ProductDraft): Product {
  return {
    spu: { ...spu, relative: Object.keys(specs).map((name) => ({ _id: specId(name), name })) },
    skus: combinations(specs).map((values, index) => ({
      _id: `${spu._id}-${index + 1}`,
      spu_id: spu._id,
      title: [spu.title, ...values.map(({ specvalue_name }) => specvalue_name)].join(' '),
      specs: values,
      stock: 60 + index * 17,
      ...sku(index),
    })),
  };
}

/** Top-level categories "prefix-1", … with their sub-categories "prefix-1-1", …. */
export function categoriesOf(
  prefix: string,
  tree: Record<string, string[]>,
  picture: (top: number, sub: number) => string | undefined,
): MarketCategory[] {
  return Object.entries(tree).flatMap(([name, children], top) => {
    const _id = `${prefix}-${top + 1}`;
    return [
      { _id, name, pic: picture(top, 0) },
      ...children.map((child, sub) => ({
        _id: `${_id}-${sub + 1}`,
        name: child,
        pic: picture(top, sub + 1),
        parent_id: _id,
      })),
    ];
  });
}
