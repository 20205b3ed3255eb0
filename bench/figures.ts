export interface Figure {
  name: string;
  value: number;
  /** The most that it may be. A figure without one is only for information. */
  limit?: number;
  unit?: '×' | '%' | ' MB';
  detail?: string;
}

export function median(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? NaN) + (sorted[Math.ceil(middle)] ?? NaN)) / 2;
}

/** The median of one kind of time over the median of its baseline. */
export function ratio<Kind extends string>(
  kind: Kind,
  samples: Record<Kind, number>[],
  baselines: Record<Kind, number>[],
): Omit<Figure, 'name'> {
  const time = median(samples.map((sample) => sample[kind]));
  const baseline = median(baselines.map((sample) => sample[kind]));
  const detail = `${time.toFixed(0)} ms to ${baseline.toFixed(0)} ms, ${samples.length} runs each`;
  return { value: time / baseline, unit: '×', detail };
}

/** Things of which there should be none. */
export const noneOf = (name: string, found: string[]): Figure => ({
  name,
  value: found.length,
  limit: 0,
  detail: found.join(', '),
});

export function printFigures(figures: Figure[]) {
  for (const { name, value, limit, unit, detail = '' } of figures) {
    const measured = unit ? value.toFixed(2) + unit : String(value);
    const verdict = limit === undefined ? '' : `${value <= limit ? 'met' : 'MISSED'} (${limit}${unit ?? ''})`;
    console.log(`${name.padEnd(58)}${measured.padStart(8)}  ${verdict.padEnd(15)}${detail}`.trimEnd());
  }
}
