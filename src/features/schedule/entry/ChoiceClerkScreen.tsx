/*
 * Lists people loaded once on mount and turns a tap into one of two results, chosen by the
 * navigation parameters. With `isFilter` it opens the schedule of the tapped person and stays
 * below it. Otherwise it fires 'choiceClerk' for the form that asked and closes.
 */
import { FlatList, StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, CommonWithoutBottomLineNavBar, Divider, Screen, Text, Touchable } from '@/components/uiKit';
import { getScheduleAppointListAPI } from '../api';

interface State {
  clerkList: UserInfo[];
}

export class ChoiceClerkScreen extends Screen<'ChoiceClerk', State> {
  override getInitState(): State {
    return { clerkList: [] };
  }

  override onMount() {
    void this.load();
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar back bottomLine title={this.isInviting ? '邀请关注' : '选择店员'} />
    );
  }

  override renderBody() {
    return (
      <FlatList
        data={this.state.clerkList}
        keyExtractor={(_clerk, index) => String(index)}
        ItemSeparatorComponent={() => <Divider />}
        renderItem={({ item }) => (
          <Touchable style={[commonStyles.row, styles.row]} onPress={() => this.choose(item)}>
            <Avatar diameter={35} source={item.avatar} />
            <Text numberOfLines={1} style={styles.name}>
              {item.nickname}
            </Text>
          </Touchable>
        )}
      />
    );
  }

  /**
   * An invitation is the absence of both flags: `{ isAssign: false, isFilter: false }` gives true,
   * and either flag set gives false. It decides the title and whether the user is left out of the
   * list.
   */
  private get isInviting() {
    return !this.navigationParams.isAssign && !this.navigationParams.isFilter;
  }

  private async load() {
    const res = await getScheduleAppointListAPI();
    // A refusal, or a body without an array, leaves the list empty as it started.
    if (!res.isOk || !Array.isArray(res.data.data)) return;
    const isOffered = ({ userId }: UserInfo) => !this.isInviting || !sameId(userId, this.ownerInfo.userId);
    this.setState({ clerkList: res.data.data.filter(isOffered) });
  }

  private choose(choiceInfo: UserInfo) {
    const { isAssign = false, isFilter } = this.navigationParams;
    if (isFilter) return navigation.push('ClerkSchedule', { choiceInfo });
    // The first tap closes this screen. A second one that still arrives must stop here, or it
    // would fire the choice again and close another screen.
    if (this.nav.isGone) return;
    EventBus.fire('choiceClerk', { choiceInfo, isAssign });
    this.close();
  }
}

const styles = StyleSheet.create({
  row: { height: 70, gap: 12, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  name: { flex: 1, fontSize: 15, color: colors.ink },
});
