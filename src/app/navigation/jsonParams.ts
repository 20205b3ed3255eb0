import { parseJson } from '../json';

/** What a JSON push arrives as: the record itself, or its text under `params`. */
export type JsonPushed<Fields> = Partial<Fields> & { params?: string };

export function jsonParams<Fields>(given: JsonPushed<Fields>): Partial<Fields> {
  return parseJson<Partial<Fields>>(given.params) ?? given;
}
