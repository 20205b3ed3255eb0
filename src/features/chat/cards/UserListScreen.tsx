/*
 * Lists business cards in titled groups and sends the chosen one to the host's chat. The first
 * page becomes titles and cards through `groupedRows`; later pages add followed users alone.
 * `listCount` is kept apart from the rows because the server pages by followed users.
 */
import { StyleSheet } from 'react-native';
import { HXUtils } from '@/app/host/HXUtils';
import { sentLength } from '@/app/http/encoding';
import type { Envelope } from '@/app/http/response';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  Avatar,
  CommonWithoutBottomLineNavBar,
  Divider,
  NameLines,
  Text,
  Touchable,
  type Row,
} from '@/components/uiKit';
import { getHxUsersAPI, type UserCards } from '../cardApi';
import { CardPickerScreen } from './CardPickerScreen';
import { faceOf, followedRows, groupedRows, type BusinessCard, type CardRow } from './cardRows';

export class UserListScreen extends CardPickerScreen<'UserList', CardRow, BusinessCard> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="名片" />;
  }

  override getDataByApi(isMore: boolean) {
    // With 8 followed users, one own card, one shop card and four titles the list has 14 rows, yet
    // the next index is 8.
    return getHxUsersAPI(isMore ? { index: this.state.listCount } : null);
  }

  override onRefreshSuccess({ data, hasMore = false }: Envelope<UserCards>) {
    // `sentLength` also counts entries that were deleted on arrival; a plain length would make the
    // next index too low and repeat users.
    return { list: groupedRows(data), listCount: sentLength(data?.follow ?? []), hasMore };
  }

  override onLoadMoreSuccess({ data, hasMore = false }: Envelope<UserCards>) {
    const { list, listCount } = this.state;
    const sent = sentLength(data?.follow ?? []);
    // These rows carry no title, so they continue the last group of the first page.
    return { list: [...list, ...followedRows(data)], listCount: listCount + sent, hasMore };
  }

  override describe(card: BusinessCard) {
    return `[名片] ${faceOf(card).name ?? ''}`;
  }

  override send(card: BusinessCard, note: string) {
    HXUtils.sendUser(card, note);
  }

  override renderItem = ({ item: { title, card }, index }: Row<CardRow>) => {
    // A title row has no card and cannot be tapped.
    if (!card) return <Text style={styles.title}>{title}</Text>;
    // The rule needs a card in the row above, so the first card under a title has none.
    const { picture, name } = faceOf(card);
    return (
      <Touchable style={[commonStyles.row, styles.card]} onPress={() => this.choose(card)}>
        {this.state.list[index - 1]?.card && <Divider style={styles.rule} />}
        <Avatar diameter={40} source={picture} />
        <NameLines name={name} />
      </Touchable>
    );
  };
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: pageMargin2, fontSize: 12, lineHeight: 32, color: colors.muted },
  card: { height: 60, gap: 12, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  rule: { position: 'absolute', top: 0, left: pageMargin2, right: 0 },
});
