import type { Id } from '@/app/records/common';
import { refuse } from '../server/refuse';

/** A record of which the seed always fills in these fields. */
export type Filled<Item, Keys extends keyof Item> = Item & Required<Pick<Item, Keys>>;

/** Stored records of one kind, found by id. */
export class Table<Item> {
  /** Newest first. */
  all: Item[];
  private readonly idKey: keyof Item;
  private readonly noun: string;

  /** `noun` names the kind in the message for a missing record. */
  constructor(noun: string, idKey: keyof Item, items: Item[]) {
    this.noun = noun;
    this.idKey = idKey;
    this.all = items;
  }

  find(id: Id | undefined) {
    return this.all.find((item) => item[this.idKey] === String(id));
  }

  /** Refuses with 404 when there is no such record. */
  get(id: Id | undefined) {
    return this.find(id) ?? refuse(404, `${this.noun}不存在`);
  }

  /** The records with these ids, in that order. Ids of other kinds are passed over. */
  pick(ids: readonly Id[]) {
    return ids.flatMap((id) => this.find(id) ?? []);
  }

  add(item: Item) {
    this.all = [item, ...this.all];
    return item;
  }

  remove(id: Id | undefined) {
    const removed = this.get(id);
    this.all = this.all.filter((item) => item !== removed);
  }
}
