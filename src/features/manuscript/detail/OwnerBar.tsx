import { useState } from 'react';
import type { ApiResponse } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { FeedType } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import { toast, toastError, toastFailure } from '@/app/toast';
import { useOneAtATime, useSendAndLeave } from '@/components/hooks';
import { OwnerButtons } from '@/components/listing/OwnerButtons';
import { ShelfQuestionDialog, type ShelfQuestion } from '@/components/listing/ShelfQuestionDialog';
import { EventBus } from '@/components/uiKit';
import { postDeleted } from '@/features/feed/actions/remove';
import { isSoldToOne } from './detailRules';
import { kindOf } from './manuscriptKinds';

interface Props {
  _id: string;
  detail: Manuscript;
  /** One of `FeedType`. */
  type: number;
}

const QUESTIONS = { takeOff: '是否下架手稿', putOn: '是否上架手稿', remove: '是否删除手稿' };

/** The author's footer, with its confirmations. */
export function OwnerBar({ _id, detail, type }: Props) {
  const nav = useNav();
  const [question, setQuestion] = useState<ShelfQuestion>();
  const dismiss = () => setQuestion(undefined);
  const kind = kindOf(type);
  const isPaid = type === FeedType.paidManuscript;

  function mayChange() {
    const isTaken = isPaid && isSoldToOne(detail) && detail.stock === 0;
    if (isTaken) toastError('“一人一图”被购买后，不允许再做修改和删除');
    return !isTaken;
  }

  const withdraw = useSendAndLeave(
    async (
      request: (_id: string) => Promise<ApiResponse>,
      event: 'changeManuscript' | 'changeManuscriptList',
    ) => {
      const res = await request(_id);
      if (!res.isOk) return toastFailure(res);
      nav.close();
      EventBus.fire(event);
      if (event === 'changeManuscriptList') postDeleted(_id);
    },
  );

  const putOn = useOneAtATime(async () => {
    const res = await kind.putOn(_id);
    if (!res.isOk) return toastFailure(res);
    toast('上架成功');
    EventBus.fire('changeManuscript');
  });

  function confirm() {
    if (question === 'remove') return mayChange() && withdraw(kind.remove, 'changeManuscriptList');
    // The paid detail keeps this question open, so that a refused take-off can be tried again.
    if (question === 'putOn' || !isPaid) dismiss();
    return question === 'putOn' ? putOn() : withdraw(kind.takeOff, 'changeManuscript');
  }

  // The paid detail shows free designs too, and the paid form would put a price on them.
  const form = detail.type === FeedType.freeManuscript ? 'MSIssueNew' : kind.form;
  const edit = () => mayChange() && navigation.push(form, { detail: JSON.stringify(detail), isEdit: true });

  return (
    <>
      <OwnerButtons state={detail} onAsk={setQuestion} onEdit={edit} />
      <ShelfQuestionDialog question={question} titles={QUESTIONS} onCancel={dismiss} onConfirm={confirm} />
    </>
  );
}
