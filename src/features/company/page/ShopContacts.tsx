/*
 * Gives a parent three actions through a ref (message, phone, weChat) and renders the dialogs that
 * two of them need. Phone and WeChat requests go through `show`, which picks between
 * ContactReveal, a plain dialog and an error toast. Messaging needs no dialog: it reports the
 * click and pushes the Chat screen.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { postCompanyActionAPI } from '@/app/api/statistics';
import { copyText } from '@/app/clipboard';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toastError } from '@/app/toast';
import { ContactReveal } from '@/components/contact/ContactReveal';
import { openWeixin } from '@/components/contact/weixinCopy';
import { CloseTipDialog, TipDialog } from '@/components/dialogs/TipDialog';

/** What a reference holds. Its owner has already sent tourists to log in. */
export interface ShopContacts {
  message(): void;
  phone(): void;
  weChat(): void;
}

interface Props {
  shop: Company;
  isPreview: boolean;
  ref?: Ref<ShopContacts>;
}

const NO_PHONE = ' 店铺未设置电话';
const NO_WECHAT = ' 店铺未设置微信';

/** The three ways to reach a shop, with their dialogs. */
export function ShopContacts({ shop, isPreview, ref }: Props) {
  const { companyId = '', hxMsgServiceUserId, phoneNum, companyWxNum } = shop;
  const reveal = useRef<ContactReveal>(null);
  // One value serves both dialogs, so they can't be open together; undefined means both are
  // closed.
  const [plainDialog, setPlainDialog] = useState<'phone' | 'weChat'>();
  const close = () => setPlainDialog(undefined);
  const isContact = sameId(hxMsgServiceUserId, useOwnerInfo().userId);

  /** The shop's own contact, trying the page out, is neither counted nor rationed. */
  function show(detail: 'phone' | 'weChat', value: string | undefined, missingText: string) {
    // Both conditions must hold for the plain route. Someone else in preview, or the contact on
    // the normal page, still goes through ContactReveal and its `onAttempt` report.
    if (!isPreview || !isContact) reveal.current?.[detail]();
    else if (value) setPlainDialog(detail);
    else toastError(missingText);
  }

  // There is no dependency list, so the handle is rebuilt on each render and its methods see the
  // current `shop`, for instance after its contact has changed.
  useImperativeHandle(ref, () => ({
    message() {
      if (isPreview || isContact) return toastError('自己不能和自己私信哦');
      // The click is reported before the check for a contact, so an attempt on a shop without one
      // is counted as well.
      void postCompanyActionAPI(companyId, 'clickHx');
      if (!hxMsgServiceUserId) return toastError('店铺未设置私信联系人');
      navigation.push('Chat', { userId: String(hxMsgServiceUserId), nickname: shop.name });
    },
    phone: () => show('phone', phoneNum, NO_PHONE),
    weChat: () => show('weChat', companyWxNum, NO_WECHAT),
  }));

  // The dialog that leads here opens only for a truthy phone number, so String() has a real value
  // to convert.
  function call() {
    close();
    ReVoravaduz.call(String(phoneNum));
  }

  // The dialog closes first, then the id is put on the clipboard before WeChat opens, ready to be
  // pasted there.
  function copyAndOpen() {
    close();
    copyText(companyWxNum);
    openWeixin();
  }

  return (
    <>
      <ContactReveal
        ref={reveal}
        subject="店铺"
        wxNum={companyWxNum}
        phone={phoneNum}
        quota={shop}
        noWeChatText={NO_WECHAT}
        noPhoneText={NO_PHONE}
        onAttempt={(action, ownWxNum) => postCompanyActionAPI(companyId, action, ownWxNum)}
      />
      <TipDialog
        visible={plainDialog === 'phone'}
        title="即将拨打电话"
        content={phoneNum}
        rightTitle="拨打电话"
        onCancel={close}
        onConfirm={call}
      />
      <CloseTipDialog
        visible={plainDialog === 'weChat'}
        title="店铺微信号"
        content={companyWxNum}
        rightTitle="复制微信"
        onCancel={close}
        onConfirm={copyAndOpen}
      />
    </>
  );
}
