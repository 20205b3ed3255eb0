import { View } from 'react-native';
import { Screen } from '@/components/uiKit';

export class TestScreen extends Screen<'Test'> {
  override getHeaderProps() {
    return { title: '日常a', back: true };
  }
}

/** The iOS host mounts this to load the layer ahead of its first real screen. */
export function IosInit() {
  return <View />;
}
