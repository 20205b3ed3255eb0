import Eye from 'lucide-react-native/icons/eye';
import Heart from 'lucide-react-native/icons/heart';
import Share from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import type { Flag } from '@/app/records/common';
import type { PictureSet } from '@/app/records/pictureSet';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { likeCountText } from '../setRules';

type Handler = () => unknown;

type Props = {
  set: PictureSet;
  isOwner: boolean;
  onLike: Handler;
  onFollow: Handler;
  onShare: Handler;
  onReport: Handler;
};

export function SetActions({ set, isOwner, onLike, onFollow, onShare, onReport }: Props) {
  const likes = isOwner || set.like_count ? likeCountText(set.like_count) : '';
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Action icon={Eye} text={`${set.visitCount ?? 0}浏览`} />
      <Action icon={Heart} text={`${likes}赞`} isOn={set.isLike} onPress={onLike} />
      {isOwner ? (
        <Action icon={Share} text={`${set.shareCount ?? 0}分享`} onPress={onShare} />
      ) : (
        <>
          <Action
            icon={Star}
            text={`${set.follower_count || ''}关注`}
            isOn={set.isFollow}
            onPress={onFollow}
          />
          <Action icon={TriangleAlert} text="举报" onPress={onReport} />
        </>
      )}
    </View>
  );
}

type ActionProps = { icon: Icon; text: string; isOn?: Flag; onPress?: Handler };

function Action({ icon: Glyph, text, isOn, onPress }: ActionProps) {
  return (
    <Touchable accessibilityRole={onPress && 'button'} style={styles.action} onPress={onPress}>
      <Glyph size={22} color={isOn ? colors.accent : colors.white} fill={isOn ? colors.accent : 'none'} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 14 },
  action: { flex: 1, alignItems: 'center', gap: 7, paddingVertical: 10 },
  text: { fontSize: 12, color: '#ffffffd9' },
});
