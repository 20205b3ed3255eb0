/*
 * Shows the contest rules page by page in a dialog whose pages cannot be turned until a countdown
 * has ended. The owner starts the countdown through `ref` and controls the visibility, while the
 * current page is kept here. As long as seconds remain, a single counting button stands in for the
 * two that turn the pages.
 */
import { useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { inGroupsOf } from '@/app/lists';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { Divider, PillButton, Text } from '@/components/uiKit';
import { useReadingTime, type CountdownHandle } from '../components/useReadingTime';
import type { Paragraph } from '../types';

interface Props {
  visible?: boolean;
  /** Without items there is no dialog. */
  data?: Paragraph[];
  /** Seconds before the pages can be turned. */
  time: number;
  /** A press on the button while it still counts. */
  certain?: () => unknown;
  /**
   * Runs from the last page's button. The owner must then clear `visible`, as the dialog does not
   * hide itself.
   */
  onCancel: () => unknown;
  /**
   * Gives the owner the handle that starts the countdown.
   */
  ref?: Ref<CountdownHandle>;
}

const ITEMS_PER_PAGE = 2;

/** It opens on the page where it was last closed. */
export function WorkVoteRuleOutlineDialog({ visible, data = [], time, certain, onCancel, ref }: Props) {
  const seconds = useReadingTime(time, ref);
  // Counted from 1. It may exceed the number of pages when the data shrinks, so what is shown is
  // `page` below.
  const [wantedPage, setPage] = useState(1);
  // Five items make three pages, of 2, 2 and 1.
  const pages = inGroupsOf(ITEMS_PER_PAGE, data);
  // With 3 wanted and two pages left, page 2 is shown. Without items this is 0, and the dialog
  // stays hidden.
  const page = Math.min(wantedPage, pages.length);
  const isLast = page === pages.length;
  const button = { height: 40, style: commonStyles.fill };

  // The page number as key mounts a new ScrollView at each turn, so a page starts at its top and
  // not where the last one was scrolled to. Both buttons reckon from the clamped `page`: going
  // back from a wanted 3 shown as 2 leads to 1. On page 1 the back button stays where it is.
  return (
    <DialogFrame visible={visible && pages.length > 0} style={styles.box}>
      <Text style={styles.heading}>大赛规则概要</Text>
      <ScrollView key={page} style={styles.page}>
        {pages[page - 1]?.map(({ title = '', desc }, index) => (
          <View key={index} style={styles.item}>
            <Text style={styles.title}>{`· ${title}`}</Text>
            <Text style={styles.desc}>{desc}</Text>
          </View>
        ))}
      </ScrollView>
      <Text style={styles.counter}>{`${page}/${pages.length}`}</Text>
      <Divider />
      <View style={[commonStyles.row, styles.buttons]}>
        {seconds > 0 ? (
          <PillButton {...button} quiet text={`请仔细阅读比赛规则（${seconds}s）`} onPress={certain} />
        ) : (
          <>
            <PillButton {...button} quiet text="上一步" onPress={() => setPage(Math.max(1, page - 1))} />
            <PillButton
              {...button}
              text={isLast ? '完成' : '下一步'}
              onPress={isLast ? onCancel : () => setPage(page + 1)}
            />
          </>
        )}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 300, maxHeight: '85%' },
  heading: { marginVertical: 18, fontSize: 17, fontWeight: '700', color: colors.ink, textAlign: 'center' },
  page: { minHeight: 190, paddingHorizontal: 20 },
  item: { gap: 4, marginBottom: 14 },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  desc: { marginLeft: 12, fontSize: 13, lineHeight: 21, color: colors.secondary },
  counter: { marginBottom: 12, fontSize: 12, color: colors.muted, textAlign: 'center' },
  buttons: { gap: 12, padding: 15 },
});
