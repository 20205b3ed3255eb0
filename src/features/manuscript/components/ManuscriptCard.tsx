import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { FeedType } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { hiddenState } from '@/components/listing/shelfRules';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { TagChips } from '@/components/tags/TagChips';
import { Text, Touchable } from '@/components/uiKit';
import { ManuscriptPicture } from './ManuscriptPicture';
import { PaidManuscriptFace } from './PaidManuscriptFace';

type Props = {
  data: Manuscript;
  /** The place in a grid of two columns. */
  index?: number;
  /** The kind of post, which decides the layout and the detail screen. */
  type?: number;
  /** Paid manuscripts show their review or shelf stamp only with this; free ones always do. */
  showStateView?: boolean;
};

const WIDTH = (windowWidth - 13) / 2;
const COVER_WIDTH = Math.trunc(WIDTH);
const COVER_HEIGHT = Math.trunc((192 * COVER_WIDTH) / 181);

export function ManuscriptCard({ data, index = 0, type = FeedType.freeManuscript, showStateView }: Props) {
  const isFree = type === FeedType.freeManuscript;
  const stamp = (isFree || showStateView) && hiddenState(data);
  return (
    <Touchable
      holdsButtons={!isFree}
      activeOpacity={0.8}
      style={isFree ? [styles.free, index % 2 === 0 ? styles.left : styles.right] : styles.paid}
      onPress={() => navigation.push(isFree ? 'MSDetail' : 'MSDetailOld', { _id: data._id })}
    >
      {isFree ? <FreeManuscriptFace data={data} /> : <PaidManuscriptFace data={data} />}
      {stamp ? <ReviewStamp backed kind={stamp} style={styles.stamp} /> : null}
    </Touchable>
  );
}

function FreeManuscriptFace({ data }: Pick<Props, 'data'>) {
  return (
    <>
      <ManuscriptPicture manuscript={data} width={COVER_WIDTH} height={COVER_HEIGHT} resizeMode="contain" />
      <View style={styles.caption}>
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        <TagChips tag={data.tag} height={18} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  free: { width: WIDTH, marginTop: 5, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  left: { marginLeft: 4 },
  right: { marginRight: 4 },
  paid: { width: (windowWidth - 5) / 2, marginTop: 5, backgroundColor: colors.white },
  stamp: { position: 'absolute', top: 0, right: 0 },
  caption: { gap: 6, padding: 10 },
  title: { minHeight: 20, fontSize: 14, lineHeight: 20, color: colors.ink },
});
