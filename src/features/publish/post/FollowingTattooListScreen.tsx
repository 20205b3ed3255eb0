import { StyleSheet, View } from 'react-native';
import { getFollowingTattooListAPI, getOtherFollowingTattooListAPI } from '@/app/api/following';
import type { Envelope } from '@/app/http/response';
import { parseJson } from '@/app/json';
import type { UserInfo } from '@/app/records/user';
import { SearchField } from '@/components/bars/SearchField';
import { AtTattooerItem } from '@/components/cards/AtTattooerItem';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus, Horizontal, Text, type Row } from '@/components/uiKit';

/** Picks the tattooist to mention, among those whom the user follows. */
export class BaseFollowingTattooListScreen extends OpenEndedListScreen<
  'FollowingTattooList' | 'ReplaceFollowingTattooList',
  UserInfo
> {
  private typed = '';
  private asked = '';
  /** What the rows held were searched by, whatever has been typed or asked for since. */
  private search = '';

  override getDataByApi(isMore: boolean, offset: number) {
    if (isMore) return this.getPage(offset, this.search);
    this.asked = this.typed;
    return this.getPage(0, this.asked);
  }

  override onRefreshSuccess(envelope: Envelope) {
    this.search = this.asked;
    return super.onRefreshSuccess(envelope);
  }

  override getEmptyText() {
    return '';
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }

  override renderHeader() {
    return (
      <View style={styles.white}>
        <CommonWithoutBottomLineNavBar back title="提到的纹身师" />
        <Text style={styles.tip}>提示：只能“查找选择” 已关注的纹身师</Text>
        <Horizontal style={styles.search}>
          <SearchField
            placeholder="输入要查找的纹身师"
            iconColor={colors.muted}
            onChangeText={(text) => (this.typed = text)}
            onSubmitEditing={this._search}
          />
        </Horizontal>
      </View>
    );
  }

  override renderItem = ({ item }: Row<UserInfo>) => (
    <AtTattooerItem user={item} onPress={() => this.mention(item)} />
  );

  protected getPage(index: number, search: string) {
    return getFollowingTattooListAPI(index, this.ownerInfo.companyId, search);
  }

  private readonly _search = () => {
    this.scrollToTop();
    this.pull();
  };

  private mention(user: UserInfo) {
    EventBus.fire('atUser', [user]);
    this.close();
  }
}

/** The same among the follows of the user for whom staff publish. */
export class ReplaceFollowingTattooListScreen extends BaseFollowingTattooListScreen {
  protected override getPage(index: number, search: string) {
    const author = parseJson<UserInfo>(this.navigationParams.userInfo);
    return getOtherFollowingTattooListAPI(index, author?.companyId, search, author?.userId);
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  tip: {
    fontSize: 12,
    lineHeight: 32,
    textAlign: 'center',
    color: colors.accent,
    backgroundColor: colors.accentPale,
  },
  search: { paddingHorizontal: pageMargin2, paddingTop: 12, paddingBottom: 6 },
});
