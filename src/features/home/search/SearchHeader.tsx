import { StyleSheet } from 'react-native';
import type { NewSearchBarProps } from '@/components/bars/NewSearchBar';
import { NavBar, NewSearchBar } from '@/components/uiKit';

/** The search bar as the search screens wear it. */
export function SearchHeader(props: NewSearchBarProps) {
  return <NewSearchBar placeholder="查找用户、纹身店、文章、图库" {...props} style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: { height: NavBar.statusBarH + 46, borderBottomWidth: 0 },
});
