import { Fragment, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/app/clipboard';
import { navigation } from '@/app/navigation/navigation';
import { AccuseType } from '@/app/records/accuseTypes';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toast, toastOutcome } from '@/app/toast';
import { Overlay } from '@/components/dialogs/Overlay';
import { useOneAtATime } from '@/components/hooks';
import { windowHeight, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Divider, TextButton } from '@/components/uiKit';
import { fireAbout } from '../actions/eventSubject';
import { deleteFeedCommentAPI } from '../commentApi';
import type { CommentRecord } from './commentList';
import { commentMenuItems, type Commented, type CommentMenuItem } from './commentRules';

/** What a reference to a `CommentMenu` holds. It is also the subject of the menu's `deleteComment` events. */
export interface CommentMenu {
  setData(feed: Commented, comment: CommentRecord, index: number, subIndex: number): void;
  toggle(): void;
}

interface Props {
  ref?: Ref<CommentMenu>;
}

interface Held {
  feed: Commented;
  comment: CommentRecord;
  index: number;
  subIndex: number;
}

/** Copy, report and delete, for a comment or reply that the user holds. */
export function CommentMenu({ ref }: Props) {
  const viewer = useOwnerInfo();
  const [{ held, visible }, setMenu] = useState<{ held?: Held; visible?: boolean }>({});
  const dismiss = () => setMenu((menu) => ({ held: menu.held }));

  const [handle] = useState<CommentMenu>(() => ({
    setData: (feed, comment, index, subIndex) =>
      setMenu((menu) => ({ ...menu, held: { feed, comment, index, subIndex } })),
    toggle: () => setMenu((menu) => ({ held: menu.held, visible: !menu.visible })),
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  const remove = useOneAtATime(
    async ({ comment: { _id }, index, subIndex }: Held) => {
      const res = await deleteFeedCommentAPI(_id);
      // The menu may be open for another comment by now.
      setMenu((menu) => (menu.held?.comment._id === _id ? { held: menu.held } : menu));
      if (res.isOk) fireAbout(handle, 'deleteComment', { _id, index, subIndex });
      toastOutcome(res.isOk);
    },
    ({ comment }) => comment._id,
  );

  if (!visible || !held) return null;
  const { _id: commentId, content, userInfo: author } = held.comment;

  const actions: Record<CommentMenuItem, () => unknown> = {
    复制() {
      dismiss();
      if (!content) return;
      copyText(content);
      toast('复制成功');
    },
    举报() {
      const about = { commentId, content, avatar: author?.avatar ?? '', nickname: author?.nickname };
      navigation.push('Accuse', { accuseType: AccuseType.comment, ...about });
      dismiss();
    },
    删除: () => remove(held),
  };

  return (
    <Overlay visible dim={0.1} onBackdropPress={dismiss}>
      <View role="menu" style={styles.column}>
        {commentMenuItems(held.feed, held.comment, viewer).map((item, position) => (
          <Fragment key={item}>
            {position > 0 && <Divider />}
            <TextButton text={item} style={styles.item} onPress={actions[item]} />
          </Fragment>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: windowHeight / 2,
    left: windowWidth / 4,
    width: windowWidth / 2,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px rgba(0,0,0,0.15)',
  },
  item: { height: 40, fontSize: 15, color: colors.ink },
});
