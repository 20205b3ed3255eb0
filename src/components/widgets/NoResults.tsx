import { StyleSheet } from 'react-native';
import { EmptyPicture } from '@/assets/empty/EmptyPicture';

/** Stands in place of a search's results. */
export const NoResults = () => <EmptyPicture kind="search" width={214} style={styles.picture} />;

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 70 },
});
