import { Image, Text } from 'react-native';
import { globals } from '@/app/globals';
import { launch, ORIGIN, screen, scrollTo, show, texts } from '@sandbox/testing';
import { deleteBackwards, insertEmoji, namesToCodes } from './bracketNames';
import { EmojiText } from './EmojiText';
import { EmojiPanel } from './panels';

const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source.uri);
const packaged = (name: string) => `${ORIGIN}/cdn/emotions_smile_${name}.png`;

describe('EmojiText', () => {
  it.each([
    ['好看/{zan}/{six}！', '好看！', ['zan', 'six']],
    ['前/{unknown}中/{kaizha}后', '前中后', []],
    ['/{abcdefghijklmno} /{a1} /{del', '/{abcdefghijklmno} /{a1} /{del', []],
  ])('draws %s', async (content, text, names) => {
    await show(<EmojiText textContent={content} />);
    expect(texts()).toEqual([text]);
    expect(pictures()).toEqual(names.map(packaged));
  });

  it("uses the server's table alone once there is one", async () => {
    await launch();
    globals.emotionDataMap = { '/{new_one}': 'https://cdn.example/new.png' };
    await show(<EmojiText textContent="/{zan}/{new_one}" drawExtraView={() => <Text>回复</Text>} />);
    expect(pictures()).toEqual(['https://cdn.example/new.png']);
    expect(texts()).toContain('回复');
  });
});

it.each([
  [0, [0, 0, 1, 1]],
  [5, [0, 0.1, 0.9, 0.9]],
  [25, [0.5, 0.5, 0.5, 0.5]],
  [50, [1, 1, 0, 0]],
  [-30, [0, 0, 1, 1]],
])('fades the emoji under the delete key at offset %d', async (offset, opacities) => {
  await show(<EmojiPanel onSelected={jest.fn()} />);
  await scrollTo(offset);
  const cells = screen.getAllByRole('button');
  [40, 41, 47, 48].forEach((position, index) =>
    expect(cells[position]).toHaveStyle({ opacity: opacities[index] }),
  );
});

describe('bracketed names', () => {
  /** "|" stands for the cursor. */
  const draft = (text: string) => ({ content: text.replace('|', ''), cursorIndex: text.indexOf('|') });

  it('become codes only when they name an emoji', () => {
    expect(namesToCodes('好[666][白眼] [abc] [[666] []')).toBe('好/{six}/{baiyan} [abc] [[666] []');
  });

  it.each([
    ['前|后', '/{baiyan}', '前[白眼]|后'],
    ['前|', '/{kafei}', '前/{kafei}|'],
  ])('insert into %s', (before, code, after) =>
    expect(insertEmoji(draft(before), code)).toEqual(draft(after)),
  );

  it.each([
    ['a[白眼]|b', 'a|b'],
    ['[白眼]a|', '[白眼]|'],
    ['a𠮷|', 'a|'],
    ['|a', '|a'],
  ])('delete from %s', (before, after) => expect(deleteBackwards(draft(before))).toEqual(draft(after)));
});
