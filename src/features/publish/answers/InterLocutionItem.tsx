/*
 * Draws one topic in a list, as a plain card or as a ranked one with its place number.
 * `InterLocutionItem` owns the frame, the spacing and the press that opens the question, and
 * leaves the inside to one of two faces. Both faces show the first picture of the topic, if it has
 * one.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import type { InterLocution } from '@/app/records/interLocution';
import { heatText } from '@/components/countFormat';
import { colors, commonStyles, pageMargin, pageMargin2 } from '@/components/styles';
import { Horizontal, NetImage, Text, Touchable } from '@/components/uiKit';
import { openQuestion } from '@/features/feed/actions/open';

interface Props {
  data: InterLocution;
  index: number;
  /** The card of the hot list, with its place number. */
  ranked?: boolean;
}

/**
 * Shared by the picture's style, the size asked of the image server and the height of the ranked
 * card, so a change here reaches all three.
 */
const PICTURE = { width: 119, height: 74 };

/**
 * The picture is requested at twice its layout size, 238 by 148 for 119 by 74, to stay sharp on
 * dense screens. A topic without pictures drops the image, and the description takes the whole
 * width.
 */
function PlainFace({ data: { title, desc, imgUrlList, hot, reply } }: Props) {
  const picture = imgUrlList?.[0];
  return (
    <View style={styles.plain}>
      <Text style={styles.title}>{title}</Text>
      <Horizontal style={styles.summary}>
        <Text numberOfLines={3} style={styles.desc}>
          {desc}
        </Text>
        {!!picture && (
          <NetImage
            source={`${picture}?imageView2/2/w/${PICTURE.width * 2}/h/${PICTURE.height * 2}`}
            style={styles.picture}
          />
        )}
      </Horizontal>
      <View style={[commonStyles.row, styles.spread]}>
        <Text style={styles.counts}>{`${hot || 0}个赞 · ${reply || 0}个回复`}</Text>
        <Ellipsis size={16} color={colors.placeholder} />
      </View>
    </View>
  );
}

/**
 * The place is the index plus one, padded to two digits: index 0 gives '01', 9 gives '10' and 99
 * gives '100'. The card has a fixed height of the picture plus its padding, so rows with and
 * without a picture are equally high, and the title is held to two lines to fit.
 */
function RankedFace({ data: { title, imgUrlList, hot, reply }, index }: Props) {
  const picture = imgUrlList?.[0];
  return (
    <Horizontal style={styles.ranked}>
      <Text style={styles.place}>{`${String(index + 1).padStart(2, '0')} `}</Text>
      <View style={[commonStyles.fill, styles.spread]}>
        <Text numberOfLines={2} style={[styles.title, styles.rankedTitle]}>
          {title}
        </Text>
        <Text style={styles.counts}>{`${heatText(hot)}热度 · ${heatText(reply)}个回复`}</Text>
      </View>
      {!!picture && <NetImage source={picture} cut={false} style={styles.picture} />}
    </Horizontal>
  );
}

/**
 * Ranked cards after the first sit 1 apart and read as one block; the first ranked card and the
 * plain ones have 10 above them.
 */
export function InterLocutionItem(props: Props) {
  const { data, index, ranked } = props;
  // Both faces are defined at module level, so the chosen one keeps its identity between renders
  // and React updates it instead of mounting it anew.
  const Face = ranked ? RankedFace : PlainFace;
  return (
    <Touchable
      activeOpacity={0.8}
      style={[styles.card, { marginTop: ranked && index > 0 ? 1 : 10 }]}
      onPress={() => openQuestion(data.interLocutionId)}
    >
      <Face {...props} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  plain: { gap: 10, padding: pageMargin2 },
  ranked: { gap: 8, height: PICTURE.height + 2 * pageMargin, padding: pageMargin },
  spread: { justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  rankedTitle: { fontSize: 15 },
  summary: { alignItems: 'flex-start', gap: 30 },
  desc: { flex: 1, fontSize: 14, lineHeight: 22, color: colors.secondary },
  picture: { ...PICTURE, borderRadius: 3, backgroundColor: colors.ground },
  counts: { fontSize: 12, color: colors.muted },
  place: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: 'rgb(247, 61, 40)' },
});
