import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/styles';
import { NoResults } from '@/components/uiKit';
import { ManuscriptWaterfall } from './ManuscriptWaterfall';

/** The manuscripts that a search has found, inside another screen. */
export abstract class ManuscriptResultsScreen<Props extends object> extends ManuscriptWaterfall<
  never,
  object,
  Props
> {
  override rootStyle() {
    return styles.white;
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return styles.white;
  }

  override cellStyle() {
    return styles.picture;
  }

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <NoResults />;
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  picture: { borderRadius: 4 },
});
