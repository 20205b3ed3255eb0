import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import type { CompanyAssessment } from '@/app/api/companyAssessments';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text, Touchable } from '@/components/uiKit';
import { PictureTiles } from '../components/PictureTiles';
import { NAME_INDENT, ReviewerLine, Stars } from './reviewParts';

interface Props {
  review: CompanyAssessment;
  lines: number;
  indent: number;
  onPress: () => unknown;
}

const THUMBNAILS = 3;

const openReview = ({ _id }: CompanyAssessment) => navigation.push('ShopCommentDetail', { _id });

function ReviewCard({ review, lines, indent, onPress }: Props) {
  const { image_urls: pictures = [] } = review;
  return (
    <Touchable holdsButtons style={styles.card} onPress={onPress}>
      <ReviewerLine review={review} />
      <View style={[styles.body, { marginLeft: indent }]}>
        <Stars mark={review.totalAssessment} />
        <Text numberOfLines={lines} style={styles.content}>
          {review.content}
        </Text>
        <PictureTiles
          urls={pictures.slice(0, THUMBNAILS)}
          side={(windowWidth - 2 * pageMargin2 - indent - 6) / THUMBNAILS}
          overLast={
            pictures.length > THUMBNAILS && (
              <View style={[commonStyles.row, styles.badge]}>
                <Images size={11} color={colors.white} />
                <Text style={styles.count}>{pictures.length}</Text>
              </View>
            )
          }
        />
      </View>
    </Touchable>
  );
}

/** A review on the shop's page. */
export function ShopAssessmentItem({ item }: { item: CompanyAssessment }) {
  return (
    <ReviewCard
      review={item}
      lines={1}
      indent={NAME_INDENT}
      onPress={() => passesLogin() && openReview(item)}
    />
  );
}

/** A review in the list of them all. */
export function ShopCommentRow({ data }: { data: CompanyAssessment }) {
  return (
    <>
      <ReviewCard review={data} lines={2} indent={0} onPress={() => openReview(data)} />
      <Divider inset={pageMargin2} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: pageMargin2 },
  body: { gap: 8 },
  content: { fontSize: 14, lineHeight: 21 },
  badge: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: '#0009',
  },
  count: { fontSize: 11, lineHeight: 18, color: colors.white },
});
