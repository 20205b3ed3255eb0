import { StyleSheet, View } from 'react-native';
import { isOne } from '@/app/records/common';
import type { Topic } from '@/app/records/topic';
import { BackButton } from '@/components/bars/BarButton';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { colors, commonStyles } from '@/components/styles';
import { FadingTopBar, type ScrollOffset } from '@/components/tabs/FadingTopBar';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import type { TabBarProps } from '@/components/tabs/TabView';
import { NavBarWithoutBottomLine, PillButton, Strip, Text } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { TOP_BAR_HEIGHT, whiteBarOffset } from './pageLayout';

/** The tab bar under the header. */
export function TopicTabBar(bar: TabBarProps) {
  return (
    <ScrollTabBar
      {...bar}
      activeTextColor={colors.black}
      inactiveTextColor={colors.muted}
      style={styles.tabs}
      tabsContainerStyle={styles.fromStart}
      tabStyle={styles.tab}
      textStyle={styles.tabText}
      underlineStyle={styles.underline}
    />
  );
}

type Props = {
  topic?: Topic;
  offset: ScrollOffset;
  currentTab: number;
  onSelectTab: (index: number) => unknown;
  onBack: () => unknown;
  onJoinPress: () => unknown;
};

function WhiteBar({ topic, currentTab, onSelectTab, onBack, onJoinPress }: Props & { topic: Topic }) {
  const { title, follower_count = 0, feedNum = 0, topicTabs } = topic;
  const joined = isOne(topic.favorite);
  return (
    <>
      <View style={[commonStyles.row, styles.backRow]}>
        <BackButton onPress={onBack} />
        <View style={commonStyles.fill}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.counts}>{`${follower_count}人参与 | ${feedNum}动态`}</Text>
        </View>
        <PillButton text={joined ? '已加入' : '+ 加入'} quiet={joined} onPress={onJoinPress} />
      </View>
      <Strip style={styles.tabs}>
        {topicTabs?.map((tab, index) => (
          <TabButton
            key={index}
            underlineStyle={tabUnderline()}
            title={tab.title ?? ''}
            active={index === currentTab}
            style={styles.tab}
            textStyle={[styles.tabText, index === currentTab ? styles.currentTab : styles.otherTab]}
            onPress={() => onSelectTab(index)}
          />
        ))}
      </Strip>
    </>
  );
}

/** A lone back arrow over the header, and a white bar once the header has scrolled away. */
export function TopicTopBar(props: Props) {
  const { topic, offset, onBack } = props;
  const overPicture = !!topic?.imgUrlList;
  return (
    <FadingTopBar offset={offset} to={topic ? whiteBarOffset(topic) : Infinity}>
      {(white) => (
        <>
          <ScreenStatusBar barStyle={white || !overPicture ? 'dark-content' : 'light-content'} />
          {white && topic ? (
            <WhiteBar {...props} topic={topic} />
          ) : (
            <View style={[commonStyles.row, styles.backRow]}>
              <BackButton color={overPicture ? colors.white : colors.ink} onPress={onBack} />
            </View>
          )}
        </>
      )}
    </FadingTopBar>
  );
}

const styles = StyleSheet.create({
  backRow: {
    height: TOP_BAR_HEIGHT,
    paddingTop: NavBarWithoutBottomLine.newStatusBarHeight,
    paddingRight: 15,
    pointerEvents: 'box-none',
  },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  counts: { marginTop: 1, fontSize: 10, color: colors.muted },
  tabs: {
    height: isAndroid ? 50 : 40,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  fromStart: { justifyContent: 'flex-start' },
  tab: { paddingLeft: 15, paddingRight: 15 },
  tabText: { fontSize: 15 },
  currentTab: { fontWeight: '500', color: colors.black },
  otherTab: { color: colors.muted },
  underline: { ...tabUnderline(), marginBottom: 3 },
});
