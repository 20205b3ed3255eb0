/*
 * Puts the shared tattooist parts together into one row: head with badge, skills, two counts and a
 * strip of works.
 */
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/app/store/useAppState';
import { countInThousands } from '@/components/countFormat';
import { colors } from '@/components/styles';
import type { RankItem } from '../types';
import { rankRowBadge } from './rowRules';
import { Note, SkillLine, TattooistFrame, TattooistHead, WorksStrip } from './tattooistParts';

/** A tattooist in the hub's list or in a style's ranking. */
export function TattooistRankRow({ item }: { item: RankItem }) {
  // A record without a user still draws, since the frame and the badge rule get an empty object.
  // The counts below are read from the item itself, not from the user.
  const { userInfo = {} } = item;
  // The badge depends on who is looking as well as on the user shown, hence the app state. The
  // rule gives a plain string or undefined.
  const badge = useAppState((app) => rankRowBadge(userInfo, app));
  return (
    <TattooistFrame user={userInfo} style={styles.row}>
      <TattooistHead item={item} badge={badge} />
      <SkillLine item={item} />
      <View style={styles.counts}>
        <Note>{`${countInThousands(item.follower_count)}粉丝`}</Note>
        <Note>{`${countInThousands(item.hot)}人气`}</Note>
      </View>
      <WorksStrip products={item.products} />
    </TattooistFrame>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  counts: { flexDirection: 'row', gap: 14 },
});
