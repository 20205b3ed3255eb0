/*
 * Tests the input and press controls by what they render and what their handlers receive. Controls
 * are mounted with show and sent text, layout or touch events, while splitButtonStyle is also
 * called directly. The touch test moves time on with advance, because Touchable waits 100 ms
 * before it dims.
 */
import { StyleSheet } from 'react-native';
import { advance, fireEvent, press, screen, settle, show, type } from '@sandbox/testing';
import { MoneyInput } from './MoneyInput';
import { MutiRowText } from './MutiRowText';
import { splitButtonStyle } from './splitButtonStyle';
import { Switch } from './Switch';
import { TextButton } from './TextButton';
import { Touchable } from './Touchable';

// A comma has two readings here: 12,50 becomes 12.50, but 1,000 becomes 1000. One leading dot is
// dropped, so .5 gives 5 while ..5 keeps its second dot.
it.each([
  ['1a2.3.4', '12.34'],
  ['.5', '5'],
  ['..5', '.5'],
  ['1..2', '1.2'],
  ['12.', '12.'],
  ['-0.123456', '0.123456'],
  ['12,', '12.'],
  ['12,50', '12.50'],
  ['1,000', '1000'],
])('cleans the amount %s to %s', async (typed, cleaned) => {
  const onChangeText = jest.fn();
  await show(<MoneyInput placeholder="金额" onChangeText={onChangeText} />);
  await type('金额', typed);
  expect(onChangeText).toHaveBeenCalledWith(cleaned);
  expect(screen.getByDisplayValue(cleaned)).toBeTruthy();
});

it.each([
  [90, 1],
  [30, 0],
])('a text %i high in full reports %i overflow of its two lines', async (fullHeight, reports) => {
  const onMore = jest.fn();
  await show(
    <MutiRowText numLines={2} onMutiCallBack={onMore}>
      评价
    </MutiRowText>,
  );
  // The first pass has no limit, so numberOfLines must be undefined while the full height is
  // measured. The second expects the limit of 2 and reports 30. Only 90 against 30 is an overflow.
  for (const [height, limit] of [[fullHeight], [30, 2]]) {
    expect(screen.getByText('评价').props.numberOfLines).toBe(limit);
    fireEvent(screen.getByText('评价'), 'layout', { nativeEvent: { layout: { height } } });
    await settle();
  }
  expect(onMore).toHaveBeenCalledTimes(reports);
});

it('dims under a resting finger or a quick tap, not under one that has come to scroll', async () => {
  const onPressIn = jest.fn();
  await show(<Touchable accessibilityLabel="作品" onPress={() => {}} />);
  const touch = async (event: string, ms: number) => {
    fireEvent(screen.getByLabelText('作品'), event, {
      // React Native's press handling calls persist on the event and measures its target, so the
      // bare event needs both stubs.
      persist() {},
      currentTarget: { measure() {} },
      nativeEvent: {},
    });
    await advance(ms);
    return StyleSheet.flatten(screen.getByLabelText('作品').props.style)?.opacity;
  };
  expect(await touch('responderGrant', 50)).toBeUndefined();
  expect(await touch('responderTerminate', 200)).toBeUndefined();
  // 150 ms outlasts the delay of 100, and the default activeOpacity gives 1 * 0.6.
  expect(await touch('responderGrant', 150)).toBe(0.6);
  expect(await touch('responderRelease', 200)).toBeUndefined();
  await touch('responderGrant', 0);
  expect(await touch('responderRelease', 50)).toBe(0.6);
  // The tap before is still dimmed here, so isPressed makes the delay 0 and this touch takes the
  // dimming over. Its end must then clear it.
  await touch('responderGrant', 50);
  expect(await touch('responderTerminate', 200)).toBeUndefined();

  await show(<Touchable accessibilityLabel="作品" onPressIn={onPressIn} onPress={() => {}} />);
  // With an onPressIn the delay is 0, so the call is due without any waiting.
  await touch('responderGrant', 0);
  expect(onPressIn).toHaveBeenCalled();
});

it('leaves the state of a switch to its owner', async () => {
  const onChange = jest.fn();
  await show(<Switch value label="提醒" onChange={onChange} />);
  await press('提醒');
  expect(onChange).toHaveBeenCalledWith(false);
  // The owner never passed a new value, so the switch stays on although it reported false.
  expect(screen.getByRole('switch')).toBeChecked();
});

describe('TextButton', () => {
  it('calls its handler without the press event, and not while disabled', async () => {
    const onPress = jest.fn();
    for (const disable of [true, false]) {
      await show(<TextButton text="提交" disable={disable} onPress={onPress} />);
      await press('提交');
    }
    // One call with an empty argument list covers both claims: the disabled round added none, and
    // the enabled one passed no event.
    expect(onPress.mock.calls).toEqual([[]]);
  });

  it('deals one style out to its three parts', () => {
    expect(
      splitButtonStyle([
        { height: 40, borderRadius: 4, marginTop: 8 },
        [false, { color: 'red', textWidth: 60 }],
      ]),
    ).toEqual({
      outer: { height: 40, borderRadius: 4, marginTop: 8 },
      inner: { borderRadius: 4, flexGrow: 1, paddingHorizontal: 10 },
      label: { color: 'red', width: 60 },
    });
    // An inset of 0 still counts as given, so the default of 10 stays out, and without a height
    // there is no flexGrow.
    expect(splitButtonStyle({ paddingLeft: 0 }).inner).toEqual({ paddingLeft: 0 });
  });
});
