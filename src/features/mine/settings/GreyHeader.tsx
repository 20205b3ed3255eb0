import { StyleSheet } from 'react-native';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';

/** A header through which the page's grey ground shows. */
export function GreyHeader({ title }: { title: string }) {
  return <CommonWithoutBottomLineNavBar back title={title} style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
});
