/** Only the named fields, for endpoints whose callers hand over a record that holds more. */
export function pickFields<Source extends object>(source: Source, names: readonly (keyof Source)[]): object {
  return Object.fromEntries(names.map((name) => [name, source[name]]));
}
