/** A value as it arrives across the bridge: a copy, without its functions. */
export function asData<Value>(value: Value): Value {
  const text: string | undefined = JSON.stringify(value);
  return text === undefined ? (undefined as Value) : JSON.parse(text);
}
