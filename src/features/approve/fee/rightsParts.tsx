/*
 * Draws the parts that explain what an approval brings: notes with optional links, a table
 * comparing rights, and a video. The parts hold no state and draw what they are given, leaving out
 * a link or video that has no content. They share one side margin, so that they line up when
 * stacked on a page.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { openAdPage } from '@/app/ads/openAd';
import type { AuthenticationRights, RightsNote } from '@/app/api/certification';
import { isOne } from '@/app/records/common';
import { VideoTile } from '@/components/forms/VideoTile';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';

/**
 * Also used to work out the video's width, so a change here keeps the video in line with the notes
 * and the table.
 */
const MARGIN = 20;

function NoteLink({ note }: { note: RightsNote }) {
  // A note may be plain text; without content there is nothing to press and just its title is
  // shown.
  if (!note.content) return null;
  return (
    <Text
      accessibilityRole="link"
      style={styles.link}
      onPress={() => openAdPage(note, String(note.type ?? ''))}
    >
      {note.content}
    </Text>
  );
}

/** With `bulleted`, each link ends its note's text; otherwise it stands below. */
export function RightsNotes({ notes = [], bulleted }: { notes?: RightsNote[]; bulleted?: boolean }) {
  // In the bulleted form the link is nested inside the Text, so it flows on after the title's last
  // word; in the other form it is a sibling and starts its own line. The default [] covers
  // undefined but not null.
  return notes.map((note, index) =>
    bulleted ? (
      <View key={index} style={[styles.note, styles.bulleted]}>
        <View style={styles.dot} />
        <Text style={[styles.noteText, commonStyles.fill]}>
          <Text>{note.title}</Text>
          <NoteLink note={note} />
        </Text>
      </View>
    ) : (
      <View key={index} style={styles.note}>
        <Text style={styles.noteText}>{note.title}</Text>
        <NoteLink note={note} />
      </View>
    ),
  );
}

function Mark({ value }: { value?: number | string }) {
  // The value may be a number or a string, so it goes through isOne and not through a strict
  // comparison with 1.
  const isHeld = isOne(value);
  // The icon has no text, so the label is what tells a screen reader whether the right is held.
  return (
    <View accessibilityRole="image" accessibilityLabel={isHeld ? '享有' : '不享有'} style={styles.column}>
      {isHeld ? <Check size={18} color={colors.blue} /> : <X size={16} color={colors.faint} />}
    </View>
  );
}

/** Each right without and with the shop's approval, and its price. */
export function RightsTable({ cost, value }: AuthenticationRights) {
  // Without a value the head and the price row are still drawn, with no rights between them. A
  // missing cost leaves the unit 元/年 without a number.
  return (
    <View style={styles.table}>
      <View style={[commonStyles.row, styles.row, styles.head]}>
        <Text style={[styles.right, styles.headText]}>权益类型</Text>
        <Text style={[styles.column, styles.headText]}>当前权益</Text>
        <Text style={[styles.column, styles.headText]}>营业认证权益</Text>
      </View>
      {value?.authRights?.map(({ title, noAuth, auth }, index) => (
        <View key={index} style={[commonStyles.row, styles.row]}>
          <Text style={styles.right}>{title}</Text>
          <Mark value={noAuth} />
          <Mark value={auth} />
        </View>
      ))}
      <Divider color={colors.mist} inset={14} />
      <View style={[commonStyles.row, styles.row]}>
        <Text style={styles.right}>认证服务费</Text>
        <Text style={styles.cost}>{`${cost ?? ''}元/年`}</Text>
      </View>
    </View>
  );
}

export function RightsVideo({ url }: { url?: string }) {
  if (!url) return null;
  // The width is a number, so both margins are taken off by hand: a window 390 wide gives 390 - 2
  // * 20 = 350.
  return <VideoTile video={url} width={windowWidth - 2 * MARGIN} height={150} style={styles.video} />;
}

/**
 * The dot's top margin centres it on the first line of text: (22 - 5) / 2 is 8.5, rounded to 9.
 * The fixed column width is shared by the head and the marks, which keeps them under each other
 * while the title takes the remaining room.
 */
const styles = StyleSheet.create({
  note: { alignItems: 'flex-start', marginTop: 10, marginHorizontal: MARGIN },
  bulleted: { flexDirection: 'row', gap: 8 },
  dot: { width: 5, height: 5, marginTop: 9, borderRadius: 3, backgroundColor: colors.blue },
  noteText: { fontSize: 14, lineHeight: 22 },
  link: { fontSize: 14, lineHeight: 22, color: colors.blue, textDecorationLine: 'underline' },
  table: {
    marginTop: 22,
    marginHorizontal: MARGIN,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  row: { minHeight: 42, paddingLeft: 14, paddingRight: 4 },
  head: { backgroundColor: colors.slate },
  headText: { fontSize: 12, fontWeight: '600', color: colors.cream },
  right: { flex: 1, fontSize: 13 },
  column: { width: 82, alignItems: 'center', textAlign: 'center' },
  cost: { marginRight: 10, fontSize: 15, fontWeight: 'bold', color: colors.red },
  video: { alignSelf: 'center', marginTop: 22, borderRadius: 12 },
});
