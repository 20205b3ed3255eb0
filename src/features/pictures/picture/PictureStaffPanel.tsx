import { StyleSheet } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import { FeedChannel } from '@/app/records/feed';
import { toastOutcome } from '@/app/toast';
import { useSendAndLeave } from '@/components/hooks';
import { DropDownMenu } from '@/components/menus/DropDownMenu';
import { NavBarWithoutBottomLine } from '@/components/uiKit';
import {
  adminDeletePictureSetPicAPI,
  deletePictureSetPicFromGalleryAPI,
  postPictureSetPicToGalleryAPI,
} from '../pictureApi';
import { reportPicture } from '../viewerActions';

type Props = {
  _id: string;
  /** Codes of `FeedChannel`. */
  channels?: number[];
  /** The picture went into the gallery, or out of it. */
  onChanged: () => void;
  /** The picture is gone. */
  onRemoved: () => void;
  onClose: () => void;
};

export function PictureStaffPanel({ _id, channels, onChanged, onRemoved, onClose }: Props) {
  const send = (request: (_id: string) => Promise<ApiResponse>, onDone: () => void) => async () => {
    onClose();
    const { isOk } = await request(_id);
    toastOutcome(isOk);
    if (isOk) onDone();
  };
  const remove = useSendAndLeave(send(adminDeletePictureSetPicAPI, onRemoved));

  function report() {
    reportPicture(_id);
    onClose();
  }

  const entries = [
    { title: '举报', onPress: report },
    { title: '删除', onPress: remove },
    channels?.includes(FeedChannel.gallery)
      ? { title: '从图库取消', onPress: send(deletePictureSetPicFromGalleryAPI, onChanged) }
      : { title: '推荐到图库', onPress: send(postPictureSetPicToGalleryAPI, onChanged) },
  ];
  return <DropDownMenu entries={entries} style={styles.underBar} onDismiss={onClose} />;
}

const styles = StyleSheet.create({
  underBar: { top: NavBarWithoutBottomLine.totalHeight },
});
