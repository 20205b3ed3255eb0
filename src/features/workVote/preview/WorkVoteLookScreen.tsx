/*
 * Previews one entry on a page of its own. The `_id` of the route goes to the request, and the
 * loaded record is handed to `EntryView`, which draws the work. This screen adds the contestant
 * under the title, and a link to the rules and the creation date at the end.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { navBarMetrics } from '@/components/metrics';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, BlackCommonNavBar, PillButton, Text } from '@/components/uiKit';
import { ContestService } from '../components/ContestService';
import type { WorkVoteFeed } from '../types';
import { getWorkVoteBrowseAPI } from '../workVoteApi';
import { EntryView } from './EntryView';

/**
 * Takes the whole entry spread as props and reads three fields. It is passed as the byline, so it
 * stands between the entry's title and the model's picture.
 */
function Contestant({ userInfo, workVoteInfo, identifier }: WorkVoteFeed) {
  return (
    <View style={[commonStyles.row, styles.contestant]}>
      <Avatar source={userInfo?.avatar} diameter={42} />
      <View style={styles.names}>
        <Text style={styles.nickname}>{userInfo?.nickname}</Text>
        <Text numberOfLines={1} style={styles.small}>
          {workVoteInfo?.title} - {identifier}号
        </Text>
      </View>
    </View>
  );
}

export class WorkVoteLookScreen extends RecordScreen<'WorkVoteLook', WorkVoteFeed> {
  /**
   * `_id` is optional in the route's type and is passed on as it comes.
   */
  override getDataByApi() {
    return getWorkVoteBrowseAPI(this.navigationParams._id);
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="效果预览" />;
  }

  /**
   * `viewer="picture"` makes each picture open by itself, not as a series. `rule` is the address
   * of a web page; without one the button is left out, while the date's line is drawn either way.
   */
  override renderRecord(entry: WorkVoteFeed) {
    const { rule, created } = entry;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <EntryView entry={entry} viewer="picture" byline={<Contestant {...entry} />}>
          {!!rule && (
            <PillButton
              quiet
              text="Vantero・全国纹身艺术大赛 >"
              height={34}
              style={styles.contest}
              onPress={() => navigation.push('WebView', { uri: rule })}
            />
          )}
          <Text style={styles.small}>{created}</Text>
        </EntryView>
      </ScrollView>
    );
  }

  /**
   * Drawn apart from the scrolled record, so it does not move with the page.
   */
  override renderFloatViews() {
    return <ContestService button="tab" />;
  }
}

/**
 * The padding under the content keeps the last line clear of the screen's bottom edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { paddingBottom: navBarMetrics.IphoneXTH },
  contestant: { gap: 10 },
  names: { flex: 1, gap: 3 },
  nickname: { fontSize: 15, fontWeight: '600' },
  small: { fontSize: 12, color: colors.muted },
  contest: { alignSelf: 'flex-start', marginTop: 8, paddingHorizontal: 14 },
});
