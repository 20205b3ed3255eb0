/*
 * Draws the entry that leads to the recommendations. A press is reported to the statistics before
 * the page is pushed.
 */
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, View } from 'react-native';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Touchable } from '@/components/uiKit';
import { IconNotice } from '../components/IconNotice';

function openRecommendations() {
  UMAnalytics.statisticsEvent('square_hot_guess_like');
  navigation.push('RecommendLike');
}

export function GuessLikeEntry() {
  return (
    <View style={styles.block}>
      <Touchable style={[commonStyles.row, styles.row]} onPress={openRecommendations}>
        <IconNotice icon={ThumbsUp} title="猜你喜欢" line="看看大家都在说些什么" />
        <Arrow />
      </Touchable>
    </View>
  );
}

/**
 * The block's height of 95 is its top padding of 18, the row's 69 and 8 left below. A change to
 * one of them changes the space under the row.
 */
const styles = StyleSheet.create({
  block: { height: 95, paddingTop: 18, paddingHorizontal: 15, backgroundColor: colors.white },
  row: { height: 69, paddingHorizontal: 14, borderRadius: 10, backgroundColor: colors.ground },
});
