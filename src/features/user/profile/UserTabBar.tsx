import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { isFan, tabKind, type ListKind, type TabKind } from './tabs';

interface Props {
  data: UserInfo;
  tabIndex: number;
  isMine: boolean;
  /** Also called for the tab that is already selected. */
  onTabChange: (tab: number) => unknown;
}

const TITLES: Record<ListKind, string> = { works: '作品集', pictureSets: '图集', posts: '动态' };

function offeredTabs(user: UserInfo, isMine: boolean) {
  if (isFan(user)) return [0, 1, 2];
  return user.officialAccount && !isMine ? [0, 3] : [0, 1, 3];
}

function titleOf(kind: TabKind, isMine: boolean) {
  if (kind !== 'info') return TITLES[kind];
  return isMine ? '主页' : '资料';
}

export function UserTabBar({ data, tabIndex, isMine, onTabChange }: Props) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {offeredTabs(data, isMine).map((tab) => (
        <View key={tab} style={commonStyles.fill}>
          <TabButton
            title={titleOf(tabKind(data, tab), isMine)}
            active={tab === tabIndex}
            style={commonStyles.fill}
            textStyle={[styles.label, tab === tabIndex && styles.selected]}
            onPress={() => onTabChange(tab)}
          />
          {tab === tabIndex && <View style={styles.underline} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 46, flexDirection: 'row' },
  label: { fontSize: 15 },
  selected: { fontWeight: 'bold', color: colors.accent },
  underline: {
    position: 'absolute',
    bottom: 3,
    alignSelf: 'center',
    width: 18,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
});
