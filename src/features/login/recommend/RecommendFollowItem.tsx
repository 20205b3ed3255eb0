import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { RecommendedTattooist } from './recommendFollowApi';

interface Props {
  data: RecommendedTattooist;
  isLast: boolean;
  onToggle: (tattooist: RecommendedTattooist) => unknown;
}

export const RecommendFollowItem = memo(function RecommendFollowItem({ data, isLast, onToggle }: Props) {
  const { avatar, nickname, company, isFollowing } = data;
  const Glyph = isFollowing ? Check : Plus;
  const color = isFollowing ? colors.white : palette.brand;
  return (
    <View style={[commonStyles.row, styles.card, isLast && styles.last]}>
      <Avatar source={avatar} diameter={40} />
      <View style={commonStyles.fill}>
        <Text numberOfLines={1} style={styles.nickname}>
          {nickname}
        </Text>
        {company?.name ? (
          <Text numberOfLines={1} style={styles.company}>
            {company.name}
          </Text>
        ) : null}
      </View>
      <Touchable
        aria-selected={Boolean(isFollowing)}
        hitSlop={10}
        style={[commonStyles.row, styles.button, isFollowing && styles.followed]}
        onPress={() => onToggle(data)}
      >
        <Glyph size={12} strokeWidth={3} color={color} />
        <Text style={[styles.label, { color }]}>关注</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 20,
    marginBottom: 15,
    padding: 14,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.05)',
  },
  last: { marginBottom: 100 },
  nickname: { fontSize: 15, fontWeight: '600', color: colors.ink },
  company: { marginTop: 4, fontSize: 12, color: colors.muted },
  button: {
    width: 65,
    height: 25,
    justifyContent: 'center',
    gap: 3,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: palette.brand,
  },
  followed: { backgroundColor: palette.brand },
  label: { fontSize: 12 },
});
