import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { CommentRecord } from './commentList';

interface Props {
  data: CommentRecord;
  onPress: () => unknown;
}

export function CommentHeart({ data: { favorite, likeCount }, onPress }: Props) {
  const color = favorite ? colors.accent : colors.muted;
  return (
    <Touchable
      accessibilityLabel={favorite ? '取消点赞评论' : '点赞评论'}
      style={[commonStyles.row, styles.button]}
      onPress={onPress}
    >
      <Heart size={15} color={color} fill={favorite ? color : 'none'} />
      <Text style={[styles.count, { color }]}>{likeCount ?? 0}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', paddingLeft: 12 },
  count: { marginLeft: 4, fontSize: 12 },
});
