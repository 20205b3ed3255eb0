/*
 * Lets the user write a comment on an entry, or a reply to another comment, with at most one
 * picture. The draft lives in useReplyField: picked pictures are put there through hold, and send
 * hands back a snapshot of it to post. Posting uploads the picture first, as the request carries
 * its URL and not the local file. Once the comment is through, an event goes out and the parent is
 * called so that it can refresh.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { mayReadStorage, needPermissionsAndroid } from '@/app/deviceInfo';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { useNav } from '@/app/navigation/ScreenNav';
import { forOneUser } from '@/app/ownRecord';
import { withProgress, type OnProgress } from '@/app/progress';
import { toastError } from '@/app/toast';
import { asLocalPicture, imageUrl, type PictureEntry } from '@/app/upload/pictures';
import { uploadByForm } from '@/app/upload/roads';
import { requestUploadToken } from '@/app/upload/uploadRun';
import { stageColor } from '@/assets/workVote/contestColors';
import { useBusEvent, useOneAtATime } from '@/components/hooks';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { colors, commonStyles } from '@/components/styles';
import { EventBus, Input, NetImage, PillButton, Touchable } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { useReplyField, type CommentBarHandle } from '../components/useReplyField';
import { postWorkVoteGradeFeedCommentAPI } from '../workVoteApi';

interface Props {
  /** The entry. */
  _id: string;
  submitSucc: () => unknown;
  onLoading: OnProgress;
  ref?: Ref<CommentBarHandle>;
}

/** Answers the picture's URL; or nothing, and the user has been told why. */
const upload = forOneUser(async (uri: string, onLoading: OnProgress) => {
  // The token comes first because the form upload needs it; without one the upload ends here and
  // nothing is sent.
  const token = await requestUploadToken(undefined, '图片非法上传，请联系客服！');
  if (token === undefined) return undefined;
  const key = await withProgress(onLoading, uploadByForm({ uri }, token), '正在上传');
  if (!key) toastError('上传失败，请重试或者查看网络！');
  // An empty key is handed back as it is, so the caller sees a falsy value instead of a URL built
  // from nothing.
  return key && imageUrl(key);
});

export function CommentBar({ _id, submitSucc, onLoading, ref }: Props) {
  const nav = useNav();
  const { draft, inputProps, hold, send } = useReplyField(ref, _id, '文字点评...');
  const { picture } = draft;

  // Takes the first picture and ignores the rest. An empty list, as after a cancelled pick, leaves
  // the picture already held in place.
  function take([first]: PictureEntry[]) {
    if (first) hold(asLocalPicture(first).uri);
  }
  // Pictures can also arrive by event; the check against this screen's nav keeps out those picked
  // for another screen.
  useBusEvent('imagePicker', (pictures) => isPickedFor(nav) && take(pictures));

  const pick = useOneAtATime(async () => {
    // On Android versions that need it, a refused storage permission ends the pick before the
    // picker opens.
    if (isAndroid && needPermissionsAndroid() && !(await mayReadStorage())) return;
    take(await pickPictures(1));
  });

  const onPosted = () => {
    EventBus.fire('markSubmitSuccess');
    submitSucc();
  };

  const post = () =>
    send(async (sent) => {
      // Without a picture no upload takes place and url stays empty, which is fine for a comment
      // of text alone.
      const url = sent.picture && (await upload(sent.picture, onLoading));
      // The upload may take long enough for the user to leave, and it may fail. In both cases
      // nothing is posted; without the second test the comment would go out stripped of its
      // picture.
      if (nav.isGone || (sent.picture && !url)) return undefined;
      return postWorkVoteGradeFeedCommentAPI({
        feed_id: _id,
        replyUserId: sent.answered?.userId,
        content: sent.text || null,
        // The server expects a list of one also without a picture.
        image_urls: JSON.stringify([url || null]),
        audio_url: null,
      });
    }, onPosted);

  return (
    <View>
      <View style={[commonStyles.row, styles.bar]}>
        <Input {...inputProps} style={styles.field} />
        <Touchable accessibilityLabel={picture ? '更换图片' : '添加图片'} hitSlop={6} onPress={pick}>
          {picture ? (
            <NetImage source={picture} cut={false} style={styles.thumbnail} />
          ) : (
            <ImagePlus size={28} color={colors.white} strokeWidth={1.4} />
          )}
        </Touchable>
        <PillButton outlined text="评论" height={32} color={colors.white} onPress={post} />
      </View>
      <KeyboardSpacer color={stageColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, paddingVertical: 8, paddingHorizontal: 12, backgroundColor: stageColor },
  field: { flex: 1, height: 38, paddingVertical: 9, borderRadius: 6, backgroundColor: colors.white },
  thumbnail: { width: 28, height: 28, borderRadius: 4 },
});
