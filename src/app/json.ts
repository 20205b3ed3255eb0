export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The parsed value, or nothing when the text is not JSON. */
export function parseJson<Value = unknown>(text: string | undefined): Value | undefined {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

/** The record in a JSON text, such as a route parameter; an empty one for any other text. */
export function parseRecord<Fields extends object>(text: string | undefined): Partial<Fields> {
  const parsed = parseJson<Fields>(text);
  return isRecord(parsed) ? parsed : {};
}

/** The list in a JSON text; an empty one for any other text. */
export function parseList<Item = unknown>(text: string | undefined): Item[] {
  const parsed = parseJson<Item[]>(text);
  return Array.isArray(parsed) ? parsed : [];
}
