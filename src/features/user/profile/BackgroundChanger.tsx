import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { topBannerAPI } from '@/app/api/profile';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { CHANGE_BG_KEY } from '@/app/storage/keys';
import { isFirstSight } from '@/app/storage/seenMarks';
import { toastFailure } from '@/app/toast';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { Loading } from '@/components/uiKit';
import { ChangeBackgroundDialog, ChangeBackgroundGuide } from './backgroundDialogs';

/** What a reference holds. */
export interface BackgroundChanger {
  offer(): void;
}

interface Props {
  /** Shows the guide, unless this device has seen it. */
  withGuide: boolean;
  onChanged: (topBanner: string) => unknown;
  ref?: Ref<BackgroundChanger>;
}

/** Picks, uploads and saves a new background for the signed-in user's profile. */
export function BackgroundChanger({ withGuide, onChanged, ref }: Props) {
  const [showChange, setShowChange] = useState(false);
  const [showGuide, setShowGuide] = useState(false);
  const [loadingText, setLoadingText] = useState<string>();

  useImperativeHandle(ref, () => ({ offer: () => setShowChange(true) }));

  useEffect(() => {
    if (withGuide) void isFirstSight(CHANGE_BG_KEY).then(setShowGuide);
  }, [withGuide]);

  async function change() {
    setShowChange(false);
    const uri = await pickCroppedPicture();
    const url = uri && (await uploadPicture({ uri }, { asUrls: true, onProgress: setLoadingText }));
    if (!url) return;

    setLoadingText('提交数据...');
    const res = await topBannerAPI(url);
    setLoadingText(undefined);
    if (res.isOk) onChanged(url);
    else toastFailure(res, undefined, { succ: false });
  }

  return (
    <>
      <ChangeBackgroundDialog
        visible={showChange}
        title="更换主页背景图"
        onConfirm={change}
        onCancel={() => setShowChange(false)}
      />
      <ChangeBackgroundGuide visible={showGuide} onCancel={() => setShowGuide(false)} />
      <Loading visible={loadingText !== undefined} text={loadingText} />
    </>
  );
}
