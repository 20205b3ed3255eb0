/*
 * Gives the publisher of an offer the buttons to edit, shelve, unshelve or delete it. A tap first
 * passes the quota in `detail.service`: it leads either to a question or the form, or to a dialog
 * naming the limit. Only a confirmed question sends a request, and each success fires an event for
 * the offer lists.
 */
import { useState } from 'react';
import { deleteSpecial, putSpecialOff, putSpecialOn } from '@/app/api/specialOffers';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import type { SpecialTattooDetail } from '@/app/records/specialTattoo';
import { toast, toastFailure } from '@/app/toast';
import { useOneAtATime, useSendAndLeave } from '@/components/hooks';
import { OwnerButtons } from '@/components/listing/OwnerButtons';
import { ShelfQuestionDialog, type ShelfQuestion } from '@/components/listing/ShelfQuestionDialog';
import { EventBus } from '@/components/uiKit';
import { postDeleted } from '@/features/feed/actions/remove';
import { QuotaDialog } from '../components/QuotaDialog';
import { formOf } from '../kinds';

interface Props {
  _id: string;
  detail: SpecialTattooDetail;
}

const QUESTIONS = { takeOff: '是否下架特价纹身', putOn: '是否上架特价纹身', remove: '是否删除特价纹身' };

/** The publisher's footer, with its questions. Without a quota, neither editing nor shelving is allowed. */
export function OwnerBar({ _id, detail }: Props) {
  const nav = useNav();
  const [question, setQuestion] = useState<ShelfQuestion>();
  // Which action was refused. Only "edit" hands the quota to the dialog, so "shelf" gets the text
  // about the number of offers.
  const [limit, setLimit] = useState<'edit' | 'shelf'>();
  const { service } = detail;

  // Only putting on sale has a limit; taking off and deleting go straight to their question. A
  // missing `service` is not 0 either, and so counts as a refusal.
  const ask = (wanted: ShelfQuestion) =>
    wanted === 'putOn' && service?.onSaleLimit !== 0 ? setLimit('shelf') : setQuestion(wanted);

  const edit = () =>
    service?.publicLimit === 0 ? navigation.push(formOf(detail.specialType), { _id }) : setLimit('edit');

  const putOn = useOneAtATime(async () => {
    const res = await putSpecialOn(_id);
    if (!res.isOk) return toastFailure(res);
    toast('上架成功');
    EventBus.fire('changeSpecialTattooList');
  });

  // The question stays open, so that a refused request can be tried again.
  const withdraw = useSendAndLeave(async () => {
    // `question` is the value from the render in which the user confirmed, so the test for
    // "remove" further down still sees the same answer after the page was closed.
    const res = await (question === 'remove' ? deleteSpecial : putSpecialOff)(_id);
    if (!res.isOk) return toastFailure(res);
    nav.close();
    EventBus.fire('changeSpecialTattooList');
    if (question === 'remove') postDeleted(_id);
  });

  function confirm() {
    if (question !== 'putOn') return withdraw();
    // Closed before the request goes out, unlike in `withdraw`: after a failure the user has to
    // start again from the footer.
    setQuestion(undefined);
    return putOn();
  }

  function openOwnOffers() {
    // Cleared first, so that the dialog is not still open on return from the list.
    setLimit(undefined);
    navigation.push('MySaleTattooList');
  }

  return (
    <>
      <OwnerButtons state={detail} onAsk={ask} onEdit={edit} />
      <ShelfQuestionDialog
        question={question}
        titles={QUESTIONS}
        onCancel={() => setQuestion(undefined)}
        onConfirm={confirm}
      />
      <QuotaDialog
        visible={!!limit}
        quota={limit === 'edit' ? service : undefined}
        onCancel={() => setLimit(undefined)}
        onConfirm={openOwnOffers}
      />
    </>
  );
}
