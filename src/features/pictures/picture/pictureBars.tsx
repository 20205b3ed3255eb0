import FolderPlus from 'lucide-react-native/icons/folder-plus';
import Heart from 'lucide-react-native/icons/heart';
import Trash from 'lucide-react-native/icons/trash';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import type { Flag } from '@/app/records/common';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { colors, commonStyles } from '@/components/styles';
import { Divider, NavBar, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { WideButton } from '../components/WideButton';
import { likeCountText } from '../setRules';

type Handler = () => unknown;

export function DeletedBar() {
  return (
    <View style={styles.bar}>
      <Text style={[commonStyles.fill, commonStyles.stateText]}>此图已被原作者删除，仅您自己可见</Text>
    </View>
  );
}

export function OwnerBar({ onDelete, onShare }: { onDelete: Handler; onShare: Handler }) {
  return (
    <View style={styles.bar}>
      <Action icon={Trash} text="删除" onPress={onDelete} />
      <View style={commonStyles.fill}>
        <WideButton text="分享图片给好友或群" style={styles.share} onPress={onShare} />
      </View>
    </View>
  );
}

type VisitorBarProps = { picture: PictureSetPicDetail; onReport: Handler; onSave: Handler; onLike: Handler };

export function VisitorBar({ picture, onReport, onSave, onLike }: VisitorBarProps) {
  return (
    <View style={styles.bar}>
      <Action icon={TriangleAlert} text="举报" onPress={onReport} />
      <Divider vertical inset={16} />
      <Action icon={FolderPlus} text="保存" onPress={onSave} />
      <Divider vertical inset={16} />
      <Action
        icon={Heart}
        text={`${likeCountText(picture.like_count)}赞`}
        isOn={picture.isLike}
        onPress={onLike}
      />
    </View>
  );
}

type ActionProps = { icon: Icon; text: string; isOn?: Flag; onPress: Handler };

function Action({ icon: Glyph, text, isOn, onPress }: ActionProps) {
  return (
    <Touchable style={[commonStyles.row, styles.action]} onPress={onPress}>
      <Glyph size={18} color={isOn ? colors.accent : colors.text} fill={isOn ? colors.accent : 'none'} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50 + NavBar.IphoneXTH,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: NavBar.IphoneXTH,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  action: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 6 },
  text: { fontSize: 14 },
  share: { height: 38, marginLeft: 0, marginRight: 12 },
});
