/** What a JSON push arrives as: the record itself, or its text under `params`. */
export type JsonPushed<Fields> = Partial<Fields> & { params?: string };

export function jsonParams<Fields>(given: JsonPushed<Fields>): Partial<Fields> {
  try {
    return JSON.parse(given.params ?? '') ?? given;
  } catch {
    return given;
  }
}
