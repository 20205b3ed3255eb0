/*
 * Shows a post's tags as chips, with a 同城 chip in front when the post comes from the viewer's own
 * city. Pressing a tag searches the gallery for it, while the city chip does nothing.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { RegionCode } from '@/app/records/common';
import { useOwnerInfo } from '@/app/store/useAppState';
import { colors } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';

interface Props {
  /** Words joined by "#". */
  tags?: string;
  /** Where the post comes from. */
  city?: RegionCode;
  style?: StyleProp<ViewStyle>;
}

/**
 * "锦鲤#传统" gives two chips. The index serves as key because the same word may occur twice.
 */
export function FeedTagsView({ tags, city, style }: Props) {
  const viewer = useOwnerInfo();
  // Without the `Boolean(city)` test, a post and a viewer that both lack a city would count as
  // being in the same one.
  const isSameCity = Boolean(city) && city === viewer.city;
  // A missing or empty `tags` leaves at most the city chip, and with neither there is no empty
  // grid.
  if (!isSameCity && !tags) return null;
  return (
    <Grid style={style}>
      {isSameCity && (
        <View style={styles.chip}>
          <Text style={styles.text}>同城</Text>
        </View>
      )}
      {(tags ? tags.split('#') : []).map((tag, index) => (
        <Touchable
          key={index}
          style={styles.chip}
          onPress={() => navigation.push('GallerySearchResult', { searchContent: tag })}
        >
          <Text style={styles.text}>{tag}</Text>
        </Touchable>
      ))}
    </Grid>
  );
}

const styles = StyleSheet.create({
  chip: {
    marginVertical: 5,
    marginRight: 10,
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: 2,
    backgroundColor: colors.slate,
  },
  text: { fontSize: 11, color: colors.white },
});
