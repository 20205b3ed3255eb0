import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { CHANGE_BG_KEY } from '@/app/storage/keys';
import { isFirstSight } from '@/app/storage/seenMarks';
import { Loading } from '@/components/uiKit';
import { ChangeBackgroundDialog, ChangeBackgroundGuide } from './backgroundDialogs';
import { changeBackground } from './changeBackground';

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
    const url = await changeBackground(setLoadingText);
    if (url) onChanged(url);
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
