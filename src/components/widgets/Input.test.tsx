import { useState } from 'react';
import { fireEvent, press, screen, settle, show, type } from '@sandbox/testing';
import { Input, type InputProps } from './Input';
import { Text } from './Text';

const handed = jest.fn();

function Nickname(props: InputProps) {
  const [name, setName] = useState('');
  function change(text: string) {
    handed(text);
    setName(text);
  }
  return (
    <>
      <Input placeholder="昵称" maxLength={7} value={name} onChangeText={change} {...props} />
      <Text onPress={() => setName('')}>清空</Text>
    </>
  );
}

const field = () => screen.getByPlaceholderText('昵称');

async function typeAll(...texts: string[]) {
  for (const text of texts) await type('昵称', text);
}

/** What the field shows after each key, as the keyboard composes. */
const WEN_SHEN_SHI = ['w', 'we', 'wen', 'wen s', 'wen sh', 'wen she', 'wen shen', 'wen shen s'];

/** As a keyboard for Latin letters reports a text. */
const byLetter = (text: string) => Array.from(text, (_letter, index) => text.slice(0, index + 1));

beforeEach(() => handed.mockReset());

test.each([
  ['pinyin becomes words', [...WEN_SHEN_SHI, '纹身师'], '纹身师', '纹身师'],
  ['pinyin may run over', WEN_SHEN_SHI, 'wen shen s', 'wen she'],
  [
    'so may what follows the first word chosen',
    [...WEN_SHEN_SHI.slice(0, 5).map((pinyin) => `一二三四五${pinyin}`), '一二三四五纹sh'],
    '一二三四五纹sh',
    '一二三四五纹s',
  ],
  [
    'pinyin may follow a Latin word',
    [...byLetter('Ink'), 'Inka', 'Inka f', 'Inka fe', 'Inka fei'],
    'Inka fei',
    'Inka fe',
  ],
  [
    'so may a syllable set off by hand, or a first letter',
    ['一二三xi', "一二三xi'", "一二三xi'a", "一二三xi'a s"],
    "一二三xi'a s",
    "一二三xi'a",
  ],
  [
    'every syllable does',
    ['一二三四五六', ...byLetter('xiong').map((pinyin) => `一二三四五六${pinyin}`)],
    '一二三四五六xiong',
    '一二三四五六x',
  ],
  ['a Latin name is cut', byLetter('Michelle'), 'Michell', 'Michell'],
  ['also one that sounds like pinyin', byLetter('angelina'), 'angelin', 'angelin'],
  ['and a short word after another', byLetter('so we can'), 'so we c', 'so we c'],
  ['the nine-key keyboard', ['一二三四五六七', '一二三四五六七➒'], '一二三四五六七➒', '一二三四五六七'],
  ['words are cut', ['一二三四五', '一二三四五w', '一二三四五纹身师'], '一二三四五纹身', '一二三四五纹身'],
  [
    'in the middle too',
    ['一二三四五六', '一二三w四五六', '一二三wo四五六', '一二三我们四五六'],
    '一二三我四五六',
    '一二三我四五六',
  ],
  ['a paste is cut', ['abcdefghij'], 'abcdefg', 'abcdefg'],
  ['a digit after letters', ['abcdefg', 'abcdefgh', 'abcdefgh1'], 'abcdefg', 'abcdefg'],
  ['no half of an emoji stays', ['一二三四五六😀'], '一二三四五六', '一二三四五六'],
])('iOS, seven characters: %s', async (_, keys, shown, held) => {
  await show(<Nickname />, { platform: 'ios' });
  await typeAll(...keys);
  expect([field().props.value, handed.mock.lastCall]).toEqual([shown, [held]]);
  expect(handed.mock.calls.every(([text]) => text.length <= 7)).toBe(true);
  fireEvent(field(), 'blur');
  await settle();
  expect(field().props.value).toBe(held);
});

test('what the owner sets shows at once', async () => {
  await show(<Nickname />, { platform: 'ios' });
  await typeAll(...WEN_SHEN_SHI);
  await press('清空');
  expect(field().props.value).toBe('');
});

test.each([
  ['ios', {}, undefined],
  ['ios', { keyboardType: 'number-pad' }, 7],
  ['ios', { secureTextEntry: true }, 7],
  ['ios', { secureTextEntry: false }, 7],
  ['android', {}, 7],
] as const)('on %s with %j the phone keeps a limit of %s', async (platform, props, limit) => {
  await show(<Nickname {...props} />, { platform });
  expect(field().props.maxLength).toBe(limit);
});

test.each(['ios', 'android'] as const)('a number on %s loses its gaps before it is cut', async (platform) => {
  await show(<Nickname keyboardType="numeric" clean={(text) => text.replaceAll('-', '')} />, { platform });
  await typeAll('123-4567', '1293-4567', '1-2');
  // Where it is full already, nothing goes in between.
  expect(handed.mock.calls).toEqual([['1234567'], ['1-2']]);
});

test.each([
  ['numeric', '9,9', '9.9'],
  ['phone-pad', '\u202d13 80\u202c', '1380'],
  ['default', '一,二,', '一,二,'],
] as const)('on the %s keyboard %s counts as %s', async (keyboardType, typed, text) => {
  await show(<Nickname keyboardType={keyboardType} />, { platform: 'ios' });
  await type('昵称', typed);
  expect(handed).toHaveBeenLastCalledWith(text);
});
