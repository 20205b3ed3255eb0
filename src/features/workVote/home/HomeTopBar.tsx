import { StatusBar, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { stageColor } from '@/assets/workVote/contestColors';
import { BackButton } from '@/components/bars/BarButton';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { navBarMetrics } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { ArrowLink } from '@/components/uiKit';
import { isIOS } from '@/platform/os';

const STATUS_BAR = isIOS ? navBarMetrics.statusBarH : (StatusBar.currentHeight ?? 0);
const HEIGHT = 40 + STATUS_BAR;

export function HomeTopBar({ offset }: { offset: ScrollOffset }) {
  return (
    <FadingTopBar offset={offset} from={0} to={252} style={[commonStyles.row, styles.bar]}>
      {(filled) => {
        const color = filled ? colors.black : colors.white;
        return (
          <>
            <ScreenStatusBar barStyle={filled ? 'dark-content' : 'light-content'} />
            <BackButton color={color} />
            <ArrowLink
              text="比赛交流"
              fontSize={14}
              color={color}
              onPress={() => navigation.push('Communication')}
            />
          </>
        );
      }}
    </FadingTopBar>
  );
}

/** Without a banner, the bar's white controls still need something dark beneath them. */
export const BannerStandIn = () => <View style={styles.standIn} />;

const styles = StyleSheet.create({
  bar: { height: HEIGHT, justifyContent: 'space-between', paddingTop: STATUS_BAR, paddingRight: pageMargin2 },
  standIn: { height: HEIGHT, marginBottom: 12, backgroundColor: stageColor },
});
