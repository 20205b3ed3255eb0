/*
 * Lists the notices of one plan, with two toggles that narrow the list. The plan type from the
 * route sets the wording, goes into the request and is handed on to the rows and the user list.
 * The toggles change the state and query again, and getDataByApi reads them from there.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Chip, CommonNavBar, type Row } from '@/components/uiKit';
import { getThousandMessageList } from '../api';
import { planWords } from '../plan';
import type { ThousandNotice } from '../types';
import { announcesContent } from './noticeKinds';
import { NoticeNewFeedItem, NoticeNoLoginItem } from './noticeRows';

/** Each is 0 or 1. */
interface State {
  /**
   * Sent as the own parameter of the request.
   */
  myLabelSelect: number;
  /**
   * Sent as the warning parameter of the request.
   */
  warningLabelSelect: number;
}

export class ThousandNoticeScreen extends WhiteListScreen<'ThousandNotice', ThousandNotice, State> {
  override getInitState() {
    return { myLabelSelect: 0, warningLabelSelect: 0 };
  }

  override renderHeader() {
    const { type } = this.navigationParams;
    const { name, ownUsers } = planWords(type);
    return (
      <>
        <CommonNavBar
          back
          title={`${name}通知`}
          customRight="用户管理"
          rightEvent={() => navigation.push('ThousandUserList', { type })}
        />
        <View style={[commonStyles.row, styles.toggles]}>
          {this.renderToggle(ownUsers, 'myLabelSelect')}
          {this.renderToggle('警示提醒', 'warningLabelSelect')}
        </View>
      </>
    );
  }

  /**
   * Later pages read the same toggles as the first, so the offset counts within the filtered list.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    const { myLabelSelect, warningLabelSelect } = this.state;
    return getThousandMessageList(offset, this.navigationParams.type, myLabelSelect, warningLabelSelect);
  }

  override getSubject({ other }: ThousandNotice) {
    return other;
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override rowHeight() {
    return 300;
  }

  /**
   * Kinds 2, 3 and 7 get the row that can draw a post. Another kind, such as 4, gets the row about
   * the user.
   */
  override renderItem = ({ item }: Row<ThousandNotice>) => {
    const NoticeRow = announcesContent(item.type) ? NoticeNewFeedItem : NoticeNoLoginItem;
    // A row that gets another post starts afresh, with no request of the old one out.
    return <NoticeRow key={item.other?._id} data={item} type={this.navigationParams.type} />;
  };

  private renderToggle(text: string, field: keyof State) {
    const isOn = this.state[field] === 1;
    // 1 minus the value turns 0 into 1 and back. The query runs as the callback of setState
    // because getDataByApi reads the state; started earlier, it would still send the old toggle.
    const flip = () => this.setState((state) => ({ ...state, [field]: 1 - state[field] }), this.requery);
    return <Chip text={text} selected={isOn} look={isOn ? 'alert' : 'plain'} onPress={flip} />;
  }
}

const styles = StyleSheet.create({
  toggles: { height: 70, gap: 12, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
});
