/*
 * Shows the topic lists in three tabs, recommended, hot and followed. The tabs share one list
 * class, whose `type` prop selects what is fetched and whether the cards are ranked. The followed
 * tab also listens for follow changes made elsewhere, so that it need not be reloaded by hand.
 */
import { StyleSheet } from 'react-native';
import type { Events } from '@/app/eventBus';
import { sameId } from '@/app/records/common';
import type { InterLocution } from '@/app/records/interLocution';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { FixedTabBar } from '@/components/tabs/FixedTabBar';
import { TabView } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, ListScreen, Screen, type Row } from '@/components/uiKit';
import { getInterLocutionList } from './api';
import { InterLocutionItem } from './InterLocutionItem';

const ListType = { followed: '1', recommended: '2', hot: '3' } as const;

/**
 * The order here is the order on screen and does not follow the codes: the first tab sends '2' and
 * the last '1'.
 */
const TABS = [
  ['推荐', ListType.recommended],
  ['热榜', ListType.hot],
  ['关注', ListType.followed],
] as const;

class InterLocutionTabList extends ListScreen<never, InterLocution, object, { type: string }> {
  override onMount() {
    // Following changes which topics belong to this tab alone, so the other two do not listen.
    if (this.props.type === ListType.followed) this.listen('interLocutionFollowed', this._followChanged);
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getInterLocutionList(this.props.type, offset);
  }

  override renderHeader() {
    return null;
  }

  override renderItem = ({ item, index }: Row<InterLocution>) => (
    <InterLocutionItem data={item} index={index} ranked={this.props.type === ListType.hot} />
  );

  private readonly _followChanged = ({ interLocutionId, isFollowed }: Events['interLocutionFollowed']) => {
    // A newly followed topic has no row here yet, so the list is loaded again. An unfollowed one
    // needs no request: its row is filtered out, and an id that is not in the list removes
    // nothing.
    if (isFollowed) return this.reInit();
    this.accept(({ list }) => ({
      list: list.filter((row) => !sameId(row.interLocutionId, interLocutionId)),
    }));
  };
}

export class InterLocutionListScreen extends Screen<'InterLocutionList'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="话题列表" />;
  }

  override renderBody() {
    return (
      <TabView
        tabs={TABS.map(([title, type]) => ({ title, scene: <InterLocutionTabList type={type} /> }))}
        renderTabBar={(bar) => <FixedTabBar {...bar} style={styles.bar} indicatorStyle={styles.indicator} />}
      />
    );
  }
}

/**
 * The indicator starts one third into its tab and is one third wide, which centres it. At 375 a
 * tab is 125 wide, so both values are about 41.7.
 */
const THIRD_OF_TAB = windowWidth / TABS.length / 3;

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
  indicator: { left: THIRD_OF_TAB, bottom: 9, width: THIRD_OF_TAB, height: 1, backgroundColor: colors.ink },
});
