import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import type { ApiResponse } from '@/app/http/response';
import type { Manuscript } from '@/app/records/manuscript';
import { toast, toastFailure } from '@/app/toast';
import { useOneAtATime } from '@/components/hooks';
import { DropDownMenu } from '@/components/menus/DropDownMenu';
import { isIOS } from '@/platform/os';
import { shareOf } from './detailRules';
import { kindOf } from './manuscriptKinds';

/** What a reference to the menu holds. */
export interface ManuscriptAdminMenu {
  toggle(): void;
}

interface Props {
  detail: Manuscript;
  /** One of `FeedType`. */
  type: number;
  reload: () => unknown;
  ref?: Ref<ManuscriptAdminMenu>;
}

export function ManuscriptAdminMenu({ detail, type, reload, ref }: Props) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }), []);

  const send = useOneAtATime(
    async (request: (_id: string) => Promise<ApiResponse>, done: string, then?: () => unknown) => {
      const res = await request(detail._id);
      if (!res.isOk) return toastFailure(res);
      toast(done);
      then?.();
    },
    (request) => request,
  );
  if (!visible) return null;

  const hide = () => setVisible(false);
  const entry = (title: string, act: () => unknown) => ({
    title,
    onPress() {
      hide();
      act();
    },
  });
  const { takeOff, feature, unfeature } = kindOf(type);
  const entries = [
    entry('下架', () => send(takeOff, '下架成功！')),
    detail.recommend
      ? entry('取消推荐', () => send(unfeature, '已取消推荐到精选！', reload))
      : entry('推荐到精选', () => send(feature, '推荐到精选成功！', reload)),
    entry('分享', () => UMSocial.shareWXHYAndPYQ(shareOf(detail))),
  ];
  return <DropDownMenu entries={entries} style={styles.menu} onDismiss={hide} />;
}

const styles = StyleSheet.create({
  menu: { top: isIOS ? 60 : 40, right: 10 },
});
