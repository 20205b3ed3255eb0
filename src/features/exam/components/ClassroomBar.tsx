/*
 * Puts the shared bar on white and adds the extra top margin that only Android gets.
 */
import { View } from 'react-native';
import type { CommonWithoutBottomLineNavBarProps } from '@/components/bars/CommonWithoutBottomLineNavBar';
import { androidNavBarMarginTop, colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';

export const barTopMargin = () => (isAndroid ? androidNavBarMarginTop : 0);

/** The header of the classroom's screens. */
export function ClassroomBar(props: CommonWithoutBottomLineNavBarProps) {
  // The props are spread after `back`, so a page can override it by passing its own value.
  return (
    <View style={{ paddingTop: barTopMargin(), backgroundColor: colors.white }}>
      <CommonWithoutBottomLineNavBar back {...props} />
    </View>
  );
}
