/*
 * Fixes `CommonNavBar` to a dark ground with white content and at most one text button of its own
 * on the right.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../styles';
import { BarButton } from './BarButton';
import { CommonNavBar, type CommonNavBarProps } from './CommonNavBar';

export interface BlackCommonNavBarProps extends Omit<
  CommonNavBarProps,
  'issue' | 'onBack' | 'customRight' | 'left' | 'right'
> {
  rightText?: string;
  /** Called by the `rightText` button. */
  issue?: () => unknown;
}

/** The header of dark pages. Its arrow always goes back. */
export function BlackCommonNavBar({ rightText, issue, style, ...bar }: BlackCommonNavBarProps) {
  // `onBack` and `right` come after the spread so that nothing in `bar` can replace them, while
  // `theme` comes before it and can be replaced.
  return (
    <CommonNavBar
      theme="black"
      {...bar}
      style={[styles.dark, style]}
      onBack={undefined}
      right={rightText ? <BarButton label={rightText} color={colors.white} onPress={issue} /> : null}
    />
  );
}

const styles = StyleSheet.create({
  dark: { borderBottomColor: '#131415', backgroundColor: '#131415' },
});
