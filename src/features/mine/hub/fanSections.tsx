/*
 * Builds the body of a fan's page: a grid of shortcuts that overlaps the header, and grouped rows
 * of services. Both start from the shared `entries` and copy the ones that need a mark, so
 * changing counts and dots stay out of the static table. Two rows are conditional, the coupons on
 * `companyActivity` and the ad-free card on `offersAdFreeCard`.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { offersAdFreeCard } from '@/app/ads/adFree';
import { navigation } from '@/app/navigation/navigation';
import { FIRST_SHOW_DISMISS_AD_RED_DOT_IN_FAN_MINE_KEY } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { useAppState } from '@/app/store/useAppState';
import { colors, pageBgColor } from '@/components/styles';
import { RedDot, Text } from '@/components/uiKit';
import { MineGrid, MineListRow, type MineEntry } from './cells';
import { entries, looks } from './entries';
import { CountMark } from './marks';
import { countBadge, type Count } from './rules';

/** The shortcuts' rounded top lies over this much of the header. */
export const FAN_OVERLAP = 16;

/**
 * Without a message count `CountMark` draws nothing, so the list can be built before the count is
 * known.
 */
export const fanShortcuts = (messageCount?: Count): MineEntry[] => [
  entries.collections,
  { ...entries.messages, mark: <CountMark count={messageCount} /> },
  entries.likes,
  entries.consultations,
];

export function FanShortcuts({ shortcuts }: { shortcuts: MineEntry[] }) {
  return (
    <View style={styles.shortcuts}>
      <MineGrid entries={shortcuts} />
    </View>
  );
}

/** Groups of rows, each followed by a grey band. The last band fills what is left of the page. */
export function RowGroups({ groups }: { groups: MineEntry[][] }) {
  // Groups have no name, so their position is the key. The last band's `flexGrow` takes effect
  // only if the parent has height to spare.
  return groups.map((group, place) => (
    <Fragment key={place}>
      {group.map((entry, index) => (
        <MineListRow key={entry.title} entry={entry} dismissLine={index === group.length - 1} />
      ))}
      <View style={[styles.band, place === groups.length - 1 && styles.filler]} />
    </Fragment>
  ));
}

export function FanServices({
  couponNum = 0,
  pictureSetCount,
}: {
  couponNum?: number;
  pictureSetCount: Count;
}) {
  const app = useAppState();
  // `setting` wins as a whole when it is present. The fields of the app state itself are read only
  // when it is null or undefined, with no merging field by field.
  const { companyActivity } = app.setting ?? app;
  const adFreeDot = useUntilDismissed(FIRST_SHOW_DISMISS_AD_RED_DOT_IN_FAN_MINE_KEY);

  // The count only decides whether the note appears; its number is not shown.
  const pictureSets = {
    ...entries.fanPictureSets,
    mark: countBadge(pictureSetCount) && <Text style={styles.news}>图集有更新</Text>,
  };
  // The comparison yields false for 0. A bare 0 as the condition would be rendered, and React
  // Native throws on a number outside a `Text`.
  const coupons = {
    ...entries.coupons,
    mark: couponNum > 0 && <Text style={styles.news}>{`${couponNum}张`}</Text>,
  };
  const adFree = {
    ...looks.adFree,
    mark: (
      <>
        <Text style={styles.note}>（免费领 享课程超前点播）</Text>
        {adFreeDot.visible && <RedDot />}
      </>
    ),
    // Opening the card also dismisses the dot, so it is gone when the user comes back.
    open() {
      adFreeDot.dismiss();
      navigation.push('DismissAdCard');
    },
  };

  return (
    <RowGroups
      groups={[
        [pictureSets, entries.fanOrders, ...(companyActivity === 1 ? [coupons] : []), entries.fanVisits],
        [entries.service, ...(offersAdFreeCard(app) ? [adFree] : []), entries.settings],
      ]}
    />
  );
}

/**
 * The overlap equals the corner radius, so the header's colour fills the two cut corners.
 */
const styles = StyleSheet.create({
  shortcuts: {
    marginTop: -FAN_OVERLAP,
    paddingVertical: 8,
    borderTopLeftRadius: FAN_OVERLAP,
    borderTopRightRadius: FAN_OVERLAP,
    backgroundColor: colors.white,
  },
  band: { minHeight: 8, backgroundColor: pageBgColor },
  filler: { flexGrow: 1, minHeight: 16 },
  news: { fontSize: 12, color: colors.red },
  note: { fontSize: 12, color: colors.muted },
});
