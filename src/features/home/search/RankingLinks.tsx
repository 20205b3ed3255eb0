import { StyleSheet, View } from 'react-native';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { navigation } from '@/app/navigation/navigation';
import { HotPicturesBanner, RankingsBanner } from '@/assets/home/rankingBanners';
import { scaled, windowWidth } from '@/components/metrics';
import { pageMargin2 } from '@/components/styles';
import { Touchable } from '@/components/uiKit';

interface Props {
  /** Reports taps to the host's analytics, as those of the home search. */
  counted?: boolean;
}

const LINKS = [
  { Banner: HotPicturesBanner, route: 'RankingHot', event: 'home_search_hot_picture_download_rank' },
  { Banner: RankingsBanner, route: 'TattooRankListTabs', event: 'home_search_tattoos_rank' },
] as const;

export function RankingLinks({ counted }: Props) {
  function open({ route, event }: (typeof LINKS)[number]) {
    if (counted) UMAnalytics.statisticsEvent(event);
    navigation.push(route);
  }

  return (
    <View style={styles.links}>
      {LINKS.map((link) => (
        <Touchable key={link.route} activeOpacity={0.8} onPress={() => open(link)}>
          <link.Banner width={windowWidth - 2 * pageMargin2} height={scaled(63)} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  links: { gap: 10, marginTop: 15, marginHorizontal: pageMargin2 },
});
