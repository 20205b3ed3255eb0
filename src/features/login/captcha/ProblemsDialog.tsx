/*
 * A bottom sheet that lists the reasons a captcha may not have come and reports the one pressed.
 * It keeps its own visibility, so the parent holds no state for it and opens it through the
 * `toggle` of its reference. A press on a row hides the sheet and hands over the row's type, while
 * a press on the backdrop only hides it.
 */
import { Fragment, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { colors } from '@/components/styles';
import { Divider, TextButton } from '@/components/uiKit';

/**
 * `noCaptcha` is 0, so compare with the constants; a truthiness test would miss it.
 */
export const Problem = { noCaptcha: 0, numberGone: 1, other: 2 } as const;

const ROWS = [
  { type: Problem.noCaptcha, text: '未收到验证码' },
  { type: Problem.numberGone, text: '手机号换了，无法接收短信' },
  { type: Problem.other, text: '联系客服' },
];

/** What a reference to the sheet holds. */
export interface ProblemsDialog {
  toggle(): void;
}

interface Props {
  /** Given one of `Problem`. */
  onPress: (type: number) => unknown;
  ref: Ref<ProblemsDialog>;
}

export function ProblemsDialog({ onPress, ref }: Props) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }));

  const choose = (type: number) => {
    // Hiding is asked for first, so the sheet closes whatever `onPress` goes on to do.
    setVisible(false);
    onPress(type);
  };

  return (
    <BottomSheet visible={visible} onBackdropPress={() => setVisible(false)}>
      {ROWS.map(({ type, text }, index) => (
        <Fragment key={type}>
          {index > 0 && <Divider />}
          <TextButton
            text={text}
            style={[styles.row, index === ROWS.length - 1 && styles.last]}
            onPress={() => choose(type)}
          />
        </Fragment>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 54, fontSize: 16, color: colors.ink },
  last: { marginBottom: 10 },
});
