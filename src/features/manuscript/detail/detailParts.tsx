import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { splitTags } from '@/app/lists';
import type { Manuscript } from '@/app/records/manuscript';
import { BadgeLabel, type BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { TagChip } from '@/components/tags/TagChips';
import { IconButton, Text } from '@/components/uiKit';
import { reviewNotice } from './detailRules';

const TAG_HEIGHT = 24;
const ONE_TAG_ROW_AT_MOST = 30;

export function ReviewBanner({ detail }: { detail: Manuscript }) {
  const notice = reviewNotice(detail);
  return notice ? <Text style={styles.banner}>{notice}</Text> : null;
}

/** One line of chips, with an arrow that unfolds the rest when there are more. */
export function TagRows({ tag, label }: { tag?: string; label?: string }) {
  const [isShowSpread, setShowSpread] = useState(false);
  const [isSpread, setSpread] = useState(false);
  const words = splitTags(tag);
  if (words.length === 0 && !label) return null;
  return (
    <View style={[styles.tags, !isSpread && { height: TAG_HEIGHT }]}>
      <View
        testID="tag-rows"
        style={styles.chips}
        onLayout={({ nativeEvent }) => setShowSpread(nativeEvent.layout.height > ONE_TAG_ROW_AT_MOST)}
      >
        {!!label && <TagChip text={label} height={TAG_HEIGHT} color={colors.accent} />}
        {words.map((word, index) => (
          <TagChip key={index} text={word} height={TAG_HEIGHT} />
        ))}
      </View>
      {isShowSpread && (
        <IconButton
          icon={isSpread ? ChevronUp : ChevronDown}
          label={isSpread ? '收起标签' : '展开标签'}
          color={colors.muted}
          onPress={() => setSpread(!isSpread)}
        />
      )}
    </View>
  );
}

export function AuthorName({ nickname, badge }: { nickname?: string; badge?: BadgeLabelKind }) {
  return (
    <View style={[commonStyles.row, styles.nameRow]}>
      <Text numberOfLines={1} style={styles.name}>
        {nickname}
      </Text>
      {badge && <BadgeLabel kind={badge} />}
    </View>
  );
}

export function ManuscriptRecommendHeader() {
  return <Text style={styles.recommend}>为你推荐</Text>;
}

export const detailStyles = StyleSheet.create({
  block: { gap: 14, padding: pageMargin2, backgroundColor: colors.white },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: colors.ink },
  content: { fontSize: 14, lineHeight: 23 },
  quiet: { fontSize: 12, lineHeight: 19, color: colors.muted },
});

const styles = StyleSheet.create({
  banner: {
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    fontSize: 13,
    lineHeight: 19,
    color: colors.accentDeep,
    backgroundColor: colors.accentPale,
  },
  tags: { flexDirection: 'row', alignItems: 'flex-start', overflow: 'hidden' },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  nameRow: { maxWidth: '100%', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  recommend: { padding: pageMargin2, paddingBottom: 10, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
