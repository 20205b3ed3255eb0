import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Manuscript } from '@/app/records/manuscript';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { PREVIEW_LOOK } from '@/components/listing/sizes';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, maxLabelScale } from '@/components/styles';
import { TagChips } from '@/components/tags/TagChips';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { isSoldToOne } from '../detail/detailRules';

type Props = { data: Manuscript };

const WIDTH = Math.trunc((windowWidth - 5) / 2 - 20);
const LABEL_HEIGHT = isIOS ? 15 : 18;

/** The inside of the card of a manuscript that is for sale. */
export function PaidManuscriptFace({ data }: Props) {
  const { userInfo } = data;
  return (
    <>
      <View style={styles.content}>
        <View>
          <NetImage source={data.image_urls?.[0]} {...PREVIEW_LOOK} style={styles.cover} />
          {data.stock === 0 && (
            <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
              <ReviewStamp backed kind="outOfStock" />
            </View>
          )}
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        <View style={commonStyles.row}>
          {isSoldToOne(data) && (
            <Text maxFontSizeMultiplier={maxLabelScale} style={styles.label}>
              一人一图
            </Text>
          )}
          <TagChips tag={data.tag} height={LABEL_HEIGHT} style={commonStyles.fill} />
        </View>
        <View style={[commonStyles.row, styles.figures]}>
          <Text style={styles.price}>{`¥${data.price ?? ''}`}</Text>
          <Eye size={13} color={colors.muted} />
          <Text style={styles.quiet}>{data.visitCount ?? 0}</Text>
        </View>
        <View style={[commonStyles.row, styles.author]}>
          <View style={styles.rule} />
          <Text numberOfLines={1} style={styles.quiet}>
            {userInfo?.nickname}
          </Text>
          <View style={styles.rule} />
        </View>
      </View>
      <View style={styles.band} />
      <Touchable
        accessibilityLabel="作者主页"
        style={styles.avatar}
        onPress={() => navigation.push('User', { userInfo })}
      >
        <Avatar source={userInfo?.avatar} diameter={30} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  content: { width: WIDTH, gap: 7, margin: 10, marginBottom: 26 },
  cover: { width: WIDTH, height: Math.trunc(1.15 * WIDTH), backgroundColor: colors.ground },
  veil: { backgroundColor: '#0005' },
  title: { minHeight: 20, fontSize: 14, lineHeight: 20, color: colors.ink },
  label: {
    width: 51,
    marginRight: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: LABEL_HEIGHT,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accent,
  },
  figures: { gap: 3 },
  price: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.red },
  quiet: { flexShrink: 1, fontSize: 11, color: colors.muted },
  author: { justifyContent: 'center', gap: 8 },
  rule: { width: 18, height: 1, backgroundColor: colors.mist },
  band: { height: 20, backgroundColor: colors.line },
  avatar: { position: 'absolute', bottom: 10, alignSelf: 'center' },
});
