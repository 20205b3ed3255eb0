/*
 * Shows one entry, read from the server by the id in the navigation parameters, and reads it again
 * each time 'editSchedule' is fired. The latest answer is kept in state, where it feeds both the
 * page and the editor opened from the header. A failed read closes the screen, and the edit button
 * does nothing while a read is out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { SettingRow } from '@/components/forms/SettingRow';
import { colors, pageMargin2 } from '@/components/styles';
import { Avatar, CommonWithoutBottomLineNavBar, Divider, Text, WhiteScreen } from '@/components/uiKit';
import { getScheduleDetailAPI, type ScheduleEntry } from '../api';
import { clockText, dayText, publishedText } from './entryTime';

export class ScheduleDetailScreen extends WhiteScreen<'ScheduleDetail', { detailInfo?: ScheduleEntry }> {
  /**
   * Several edits can start overlapping reads; `begin()` hands each a check of whether it is still
   * the latest.
   */
  private readonly loads = new LatestRequest(this.lifetime);
  /**
   * Kept out of state because nothing drawn depends on it; `_edit` looks at it when pressed.
   */
  private isLoading = false;

  override onMount() {
    this.listen('editSchedule', this._load);
    void this._load();
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="日程详情"
        rightTitle="编辑"
        rightTitleStyle={styles.edit}
        rightEvent={this._edit}
      />
    );
  }

  override renderBody() {
    // Undefined until the first answer, so the page is first drawn with blank texts.
    const entry = this.state.detailInfo;
    return (
      <ScrollView>
        <Text style={[styles.block, styles.content]}>{entry?.content}</Text>
        <Divider inset={pageMargin2} />
        {entry && !entry.uncertain && (
          <>
            <View style={styles.block}>
              <Text style={styles.day}>{dayText(entry.time)}</Text>
              <Text style={styles.clock}>{clockText(entry.time)}</Text>
            </View>
            <Divider inset={pageMargin2} />
          </>
        )}
        <PersonRow title="分配" person={entry ? entry.targetUserInfo : {}} />
        <PersonRow title="邀请关注" person={entry?.followerUserInfo} />
        <PersonRow title="发布人" person={entry?.ownerUserInfo ?? {}} />
        <View style={styles.block}>
          <Text style={styles.small}>备注</Text>
          <Text style={styles.remark}>{entry?.remark}</Text>
        </View>
        <Text style={[styles.block, styles.small, styles.created]}>{publishedText(entry?.created)}</Text>
      </ScrollView>
    );
  }

  private readonly _load = async () => {
    // Taken before the wait, so that a later call can overtake this one while its answer is out.
    const isCurrent = this.loads.begin();
    this.isLoading = true;
    const res = await getScheduleDetailAPI(this.navigationParams._id);
    // An overtaken read leaves before it touches `isLoading`: the newer one is still out, and
    // clearing the flag would let the editor open on an old entry.
    if (!isCurrent()) return;
    this.isLoading = false;
    // This is also how the screen learns that the editor has deleted its entry.
    if (res.isOk) this.setState({ detailInfo: res.data.data });
    else this.close();
  };

  // While a read is out the entry shown may be old or deleted, and a failure would close the editor in place of this screen.
  private readonly _edit = () => {
    const { detailInfo } = this.state;
    // The whole entry is handed over, because the editor fills its form from it and does no read
    // of its own.
    if (!this.isLoading && detailInfo?._id) navigation.push('NewSchedule', { isEdit: true, detailInfo });
  };
}

/**
 * An undefined person shows '无', while an empty object draws an avatar without a picture. The
 * caller uses this for '分配' before the entry arrives, and for a publisher who is not given.
 */
function PersonRow({ title, person }: { title: string; person?: UserInfo }) {
  return (
    <SettingRow title={title} value={person ? undefined : '无'}>
      {person && <Avatar diameter={33} source={person.avatar} />}
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  edit: { color: colors.ink },
  block: { gap: 6, padding: pageMargin2 },
  content: { fontSize: 17, lineHeight: 26, color: colors.ink },
  day: { fontSize: 13, color: colors.secondary },
  clock: { fontSize: 22, fontWeight: '600', color: colors.red },
  small: { fontSize: 12, color: colors.muted },
  remark: { fontSize: 14, lineHeight: 21 },
  created: { textAlign: 'right' },
});
