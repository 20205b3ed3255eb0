import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isFan } from '@/app/roles';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { tabKind, type ListKind, type TabKind } from './tabs';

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
        <TabButton
          key={tab}
          underlineStyle={tabUnderline()}
          title={titleOf(tabKind(data, tab), isMine)}
          active={tab === tabIndex}
          style={commonStyles.fill}
          textStyle={[styles.label, tab === tabIndex && styles.selected]}
          onPress={() => onTabChange(tab)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 46, flexDirection: 'row' },
  label: { fontSize: 15 },
  selected: { fontWeight: 'bold', color: colors.accent },
});
