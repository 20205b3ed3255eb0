import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { TabSlant } from '@/assets/adFree/TabSlant';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ArrowLink, CountBadge, Text, Touchable } from '@/components/uiKit';
import { DismissAdCardItem, DismissAdTaskItem } from './tiles';
import type { FreeAdCard, FreeAdInfo, FreeAdTask } from './types';
import { UsedDismissAdCardItem } from './UsedDismissAdCardItem';

interface Props {
  info: FreeAdInfo;
  onPressTask: (task: FreeAdTask) => unknown;
  onPressCard: (card: FreeAdCard) => unknown;
}

const TABS = [
  { title: '任务专区', Page: Tasks },
  { title: '我的卡片', Page: HeldCards },
  { title: '使用详情', Page: UsedCards },
] as const;

const MIDDLE = 1;
const TAB_GREY = '#ebecef';

/** The tasks, the cards held and the cards used, one at a time. */
export function CardTabs(props: Props) {
  const [tabItemIndex, setTabItemIndex] = useState(0);
  const { totalUnUsedCardNum = 0 } = props.info;
  const { Page } = TABS[tabItemIndex] ?? TABS[0];
  return (
    <View style={styles.box}>
      <View role="tablist" style={commonStyles.row}>
        {TABS.map(({ title }, index) => {
          const selected = index === tabItemIndex;
          return (
            <Touchable
              key={title}
              accessibilityRole="tab"
              accessibilityLabel={title}
              aria-selected={selected}
              activeOpacity={1}
              style={[commonStyles.center, styles.tab, selected && styles.selectedTab]}
              onPress={() => setTabItemIndex(index)}
            >
              {index === MIDDLE && <Slants selected={tabItemIndex} />}
              <View>
                <Text style={[styles.title, selected && styles.selectedTitle]}>{title}</Text>
                {index === MIDDLE && totalUnUsedCardNum > 0 && (
                  <CountBadge text={totalUnUsedCardNum} style={styles.badge} />
                )}
              </View>
            </Touchable>
          );
        })}
      </View>
      <Page {...props} />
    </View>
  );
}

/** The middle tab draws both borders. */
function Slants({ selected }: { selected: number }) {
  if (selected !== MIDDLE)
    return <TabSlant rising side={selected < MIDDLE ? 'left' : 'right'} color={colors.white} />;
  return (
    <>
      <TabSlant rising={false} side="left" color={TAB_GREY} />
      <TabSlant rising={false} side="right" color={TAB_GREY} />
    </>
  );
}

function Tasks({ info: { actionList = [] }, onPressTask }: Props) {
  return (
    <View style={styles.tiles}>
      {actionList.map((task, place) => (
        <DismissAdTaskItem key={place} data={task} onPress={onPressTask} />
      ))}
    </View>
  );
}

function HeldCards({ info: { cardList = [] }, onPressCard }: Props) {
  if (cardList.length === 0) return <Text style={styles.empty}>暂未获得卡片，请去任务专区领取…</Text>;
  return (
    <View style={styles.tiles}>
      {cardList.map((card, place) => (
        <DismissAdCardItem key={place} card={card} onPress={onPressCard} />
      ))}
    </View>
  );
}

function UsedCards({ info: { usedList = [], usedMore } }: Props) {
  if (usedList.length === 0) return <Text style={styles.empty}>暂未使用卡片，请去我的卡片使用…</Text>;
  return (
    <>
      {usedList.map((card, place) => (
        <UsedDismissAdCardItem key={place} data={card} containerStyle={styles.usedRow} />
      ))}
      {usedMore === 1 && (
        <ArrowLink
          text="查看全部"
          fontSize={13}
          style={styles.all}
          onPress={() => navigation.push('UsedDismissAdCardList')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  tab: { flex: 1, height: 46, backgroundColor: TAB_GREY },
  selectedTab: { backgroundColor: colors.white },
  title: { fontSize: 14, color: colors.muted },
  selectedTitle: { fontWeight: '600', color: colors.ink },
  badge: { position: 'absolute', top: -9, right: -13, paddingHorizontal: 3 },
  tiles: { gap: 12, paddingVertical: 14 },
  empty: { ...commonStyles.stateText, paddingVertical: 60, fontSize: 13 },
  usedRow: { marginHorizontal: pageMargin2 },
  all: { height: 46, alignSelf: 'center' },
});
