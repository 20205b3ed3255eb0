import FolderPlus from 'lucide-react-native/icons/folder-plus';
import Heart from 'lucide-react-native/icons/heart';
import Trash from 'lucide-react-native/icons/trash';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { colors, commonStyles } from '@/components/styles';
import { Divider, FooterBar, FooterButton, Text } from '@/components/uiKit';
import { likeCountText } from '../setRules';

type Handler = () => unknown;

export function DeletedBar() {
  return (
    <FooterBar>
      <Text style={[commonStyles.fill, commonStyles.stateText]}>此图已被原作者删除，仅您自己可见</Text>
    </FooterBar>
  );
}

export function OwnerBar({ onDelete, onShare }: { onDelete: Handler; onShare: Handler }) {
  return (
    <FooterBar>
      <FooterButton icon={Trash} text="删除" onPress={onDelete} />
      <FooterButton text="分享图片给好友或群" color={colors.white} ground={colors.ink} onPress={onShare} />
    </FooterBar>
  );
}

type VisitorBarProps = { picture: PictureSetPicDetail; onReport: Handler; onSave: Handler; onLike: Handler };

export function VisitorBar({ picture, onReport, onSave, onLike }: VisitorBarProps) {
  const highlight = picture.isLike ? colors.accent : undefined;
  return (
    <FooterBar>
      <FooterButton icon={TriangleAlert} text="举报" onPress={onReport} />
      <Divider vertical inset={19} thickness={1} />
      <FooterButton icon={FolderPlus} text="保存" onPress={onSave} />
      <Divider vertical inset={19} thickness={1} />
      <FooterButton
        icon={Heart}
        text={`${likeCountText(picture.like_count)}赞`}
        color={highlight}
        fill={highlight}
        onPress={onLike}
      />
    </FooterBar>
  );
}
