import { splitTags } from '@/app/lists';
import { ELEMENT_LIST_LOCAL } from '@/app/storage/keys';
import { storage } from '@/app/storage/storage';

// prettier-ignore
export const STYLES = ['老传统', '新传统', '花体字', 'Old School', 'New School', '欧美写实', '图腾', '点刺', '水彩', '水墨', '几何', '暗黑'];

// prettier-ignore
const DEFAULT_ELEMENTS = ['鱼', '龙', '花体字', '佛', '般若', '花', '海浪', '鹤', '鬼神', '植物', '鸟', '蛇', '神话传说', '书法毛笔字'];

const FEWEST_STORED_ELEMENTS = 5;

/** This device's elements, followed by those of `tattooElement` that it lacks; these come up chosen. */
export async function loadElements(tattooElement?: string) {
  const stored = splitTags(await storage.findValue<string>(ELEMENT_LIST_LOCAL));
  const known = stored.length < FEWEST_STORED_ELEMENTS ? DEFAULT_ELEMENTS : stored;
  const own = [...new Set(splitTags(tattooElement))];
  const elementList = [...known, ...own.filter((name) => !known.includes(name))];
  return { elementList, elementSelect: own.map((name) => elementList.indexOf(name)) };
}

export function storeElements(elementList: string[]) {
  // A screen that closes before its list has loaded must not wipe the stored one.
  if (elementList.length === 0) return;
  void storage.saveValue(ELEMENT_LIST_LOCAL, elementList.join('#'));
}
