import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { isFan } from './tabs';

interface Props {
  data: UserInfo;
  tabIndex: number;
  isMine: boolean;
  /** Also called for the tab that is already selected. */
  onTabChange: (tab: number) => unknown;
}

function tabsOf(user: UserInfo, isMine: boolean): [tab: number, title: string][] {
  const info = isMine ? '主页' : '资料';
  // prettier-ignore
  if (isFan(user)) return [[0, info], [1, '图集'], [2, '动态']];
  // prettier-ignore
  return user.officialAccount && !isMine ? [[0, info], [3, '动态']] : [[0, info], [1, '作品集'], [3, '动态']];
}

export function UserTabBar({ data, tabIndex, isMine, onTabChange }: Props) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabsOf(data, isMine).map(([tab, title]) => (
        <View key={tab} style={commonStyles.fill}>
          <TabButton
            title={title}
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
