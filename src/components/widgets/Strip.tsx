import type { ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';

/** A row that scrolls sideways. It leaves an iPhone's tap on the clock to the page: where two want it, neither scrolls. */
export function Strip(props: ComponentPropsWithRef<typeof ScrollView>) {
  return <ScrollView horizontal scrollsToTop={false} showsHorizontalScrollIndicator={false} {...props} />;
}
