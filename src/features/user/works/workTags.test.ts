import { readTags, writeTags } from './workTags';

test.each([
  ['', 'partTags:颈部##styleTags:水彩', 'partTags:颈部##styleTags:水彩'],
  ['龙#水彩#颈部', '', 'partTags:颈部##styleTags:水彩##elementTags:龙'],
  ['', 'styleTags:颈部', 'elementTags:颈部'],
  ['', 'elementTags:12:30#鱼', 'elementTags:12:30#鱼'],
  ['', 'partTags:背部##鱼', 'partTags:背部##elementTags:鱼'],
  [undefined, undefined, ''],
])('the texts %j and %j come back as %j', (flat, grouped, expected) => {
  expect(writeTags(readTags(flat, grouped)).titleWithTagsStr).toBe(expected);
});
