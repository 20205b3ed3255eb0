/*
 * Shows staff the actions for one post and runs the one they choose. A parent opens the sheet
 * through the ref; `visible` and `asked` then decide whether nothing, the question or the sheet is
 * drawn. Entries named in `ASKED_FIRST` go through `ConfirmCard`, the others run at once, and both
 * ways end in `perform`.
 */
import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { Divider, Grid, Text, TextButton, Touchable } from '@/components/uiKit';
import { STAFF_ACTIONS, staffEntries, type StaffActionName, type StaffEntry } from '../actions/staff';
import { ConfirmCard } from './ConfirmCard';

/** What a reference to a `FeedAdminGridMenu` holds. */
export interface FeedAdminGridMenu {
  toggle(): void;
}

interface Props {
  ref?: Ref<FeedAdminGridMenu>;
  /** The entries change this record in place. */
  feed: Feed;
  /** Where the post is shown: "gallery" adds an entry. */
  from: string;
}

const ASKED_FIRST: StaffActionName[] = ['barAuthor', 'barPost'];
const DIM = 0.7;

/** The sheet in which staff moderate a post. It tests no role: its screen does. */
export function FeedAdminGridMenu({ ref, feed, from }: Props) {
  const [visible, setVisible] = useState(false);
  // The entry that waits for a yes. While it is set, the question takes the place of the sheet.
  const [asked, setAsked] = useState<StaffEntry>();
  const current = useRef(feed);
  // A request may be answered after a redraw has brought another `feed`. Entries therefore get a
  // function that reads this ref, and change the record that is shown by then instead of the one
  // they started with.
  useLayoutEffect(() => {
    current.current = feed;
  }, [feed]);
  // The updater form needs no `visible` from outside, so the handle can stay the same for the life
  // of the component.
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }), []);

  function dismiss() {
    setVisible(false);
    // Without this, the next opening would start at the old question instead of the sheet.
    setAsked(undefined);
  }
  // The name serves as the key of the lock: a second tap on an entry is dropped while its request
  // runs, but another entry may start meanwhile.
  const perform = useOneAtATime(
    (entry: StaffEntry) => entry.run(dismiss, () => current.current),
    ({ name }) => name,
  );
  const choose = (entry: StaffEntry) => (ASKED_FIRST.includes(entry.name) ? setAsked(entry) : perform(entry));

  if (!visible) return null;
  if (asked) {
    // An entry titled 批量加入热门黑名单 is asked as 确认批量加入热门黑名单？
    const question = `确认${asked.title}？`;
    return <ConfirmCard question={question} dim={DIM} onCancel={dismiss} onConfirm={() => perform(asked)} />;
  }
  return (
    <BottomSheet visible dim={DIM} onBackKey={dismiss}>
      <Text style={[commonStyles.stateText, styles.title]}>你想进行什么操作</Text>
      <Divider />
      <ScrollView bounces={false}>
        <Grid>
          {staffEntries(feed, STAFF_ACTIONS, from).map((entry) => (
            <Touchable
              key={entry.name}
              style={[commonStyles.center, styles.cell]}
              onPress={() => choose(entry)}
            >
              <Text style={[styles.label, entry.name === 'remove' && styles.danger]}>{entry.title}</Text>
            </Touchable>
          ))}
        </Grid>
      </ScrollView>
      <Divider thickness={8} color={pageBgColor} />
      <TextButton text="取消操作" style={styles.cancel} onPress={dismiss} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 16 },
  cell: {
    width: '50%',
    height: 50,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  label: { fontSize: 14, color: colors.ink },
  danger: { color: colors.red },
  cancel: { height: 52, fontSize: 16, color: colors.ink },
});
