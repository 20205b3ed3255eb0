/** What every list of goods lines has in common. A quantity may arrive as text. */
export interface CountedLine {
  _id: string;
  quantity?: number | string;
}

export const quantityOf = ({ quantity }: CountedLine) => Math.trunc(Number(quantity)) || 0;

export const unitCount = (lines: readonly CountedLine[] = []) =>
  lines.reduce((count, line) => count + quantityOf(line), 0);

/** The goods of an order as they travel: the JSON text of each SKU id's quantity. Lines of one SKU add up. */
export function skuMapOf(lines: readonly CountedLine[] = []): string {
  const quantities = new Map<string, number>();
  for (const line of lines) {
    const id = String(line._id);
    quantities.set(id, (quantities.get(id) ?? 0) + quantityOf(line));
  }
  return JSON.stringify(Object.fromEntries(quantities));
}
