import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { navigation } from '@/app/navigation/navigation';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { colors, pageBgColor } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EmptyState, type Row } from '@/components/uiKit';
import { getAttentionMessageListAPI } from '../api';
import type { AttentionMessage } from '../types';
import { AttentionMessageItem } from './AttentionMessageItem';
import { MessageGuide } from './MessageGuide';

function openSettings() {
  UMAnalytics.statisticsEvent('conversation_attention_remind_set');
  navigation.push('AttentionRemindSet');
}

/** What the users, sets, shops, circles and Q&A topics that the user follows have done lately. */
export class AttentionMessagesScreen extends OpenEndedListScreen<'AttentionMessages', AttentionMessage> {
  override getDataByApi(_isMore: boolean, offset: number) {
    return getAttentionMessageListAPI(offset);
  }

  override getSubject({ feedInfo }: AttentionMessage) {
    return feedInfo;
  }

  override flatListStyle() {
    return styles.list;
  }

  override renderHeader(): ReactNode {
    return (
      <>
        <CommonWithoutBottomLineNavBar
          back
          title="关注提醒"
          rightTitle="消息设置"
          rightEvent={openSettings}
        />
        <View style={styles.band} />
      </>
    );
  }

  override renderEmpty() {
    return <EmptyState kind="users" text={this.getEmptyText()} top={160} />;
  }

  override renderItem = ({ item }: Row<AttentionMessage>) => <AttentionMessageItem data={item} />;

  override renderFloatViews(): ReactNode {
    return <MessageGuide />;
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  band: { height: 6, backgroundColor: pageBgColor },
});
