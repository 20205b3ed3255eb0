import { View } from 'react-native';
import { NavBar } from '@/components/uiKit';

/** Keeps a page without a header clear of the status bar. */
export function BarSpacer() {
  return <View style={{ height: NavBar.totalHeightNew }} />;
}
