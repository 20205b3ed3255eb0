/*
 * Draws three footer buttons for an offer: collect, a middle one that depends on the state of the
 * sale, and chat. Collecting is handed to the parent through `onCollect`, while contact and chat
 * are handled here. Both of these first pass `mayReachSeller`, and both are counted through
 * `putAnalytics` under their own action name.
 */
import Star from 'lucide-react-native/icons/star';
import { useRef } from 'react';
import { putAnalytics } from '@/app/api/statistics';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { SpecialTattooDetail } from '@/app/records/specialTattoo';
import { isTattoo } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';
import { ContactDialog } from '@/components/contact/ContactDialog';
import { useOneAtATime } from '@/components/hooks';
import { colors } from '@/components/styles';
import { FooterBar, FooterButton } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { isSeckill } from '../kinds';
import { isSoldOut } from '../offerRules';

interface Props {
  _id: string;
  /** Until it has loaded, the buttons do nothing. */
  detail?: SpecialTattooDetail;
  /** Gets the mark that the user wants. */
  onCollect: (isFavorite: boolean) => unknown;
}

/**
 * Login is checked first, so that the role is read only for a user who has passed it. A tattooist
 * is then refused with a toast, while a failed login check adds no toast here.
 */
function mayReachSeller() {
  if (!passesLogin()) return false;
  const isColleague = isTattoo(getOwnerInfo());
  if (isColleague) toastError('纹身师不能操作');
  return !isColleague;
}

function openChat(
  _id: string,
  { userInfo: seller, title, hxShowTitle, image_urls, price, cost }: SpecialTattooDetail,
) {
  // The host's card reads each of the two titles under the other's name.
  const card = { _id, title: hxShowTitle, hxShowTitle: title, image_urls, price, cost };
  // The chat route takes the card as an object on iOS and as JSON text elsewhere. A missing seller
  // gives an empty `userId`, not the text "undefined".
  navigation.push('SpecialPriceChat', {
    userId: String(seller?.userId ?? ''),
    nickname: seller?.nickname,
    map: isIOS ? card : JSON.stringify(card),
  });
}

/** The footer of everybody but the publisher. */
export function VisitorBar({ _id, detail, onCollect }: Props) {
  const contactDialog = useRef<ContactDialog>(null);
  const isFavorite = !!detail?.isFavorite;

  // The numbers are set before the dialog is toggled, so it opens with those of this offer. The
  // count is not awaited, so the dialog doesn't wait for the server.
  function showContact() {
    if (!detail || !mayReachSeller()) return;
    contactDialog.current?.setData(detail.wxNum, detail.phoneNum);
    contactDialog.current?.toggle();
    void putAnalytics(_id, 'clickContact');
  }

  // Kept apart from opening the chat, so that a press during a count still being sent adds no
  // second one.
  const countChat = useOneAtATime(() => putAnalytics(_id, 'clickHx'));

  function goMsg() {
    if (!detail || !mayReachSeller()) return;
    void countChat();
    openChat(_id, detail);
  }

  function middleButton() {
    // Payment and stock matter only for a flash sale. A group buy with `isPayed: true` and stock 0
    // leaves this undefined and still offers the contact button.
    const seckill = isSeckill(detail?.specialType) ? detail : undefined;
    if (seckill?.isPayed) {
      const openOrder = () => navigation.push('SpecialTattooOrderDetail', { _id: seckill.orderId ?? '' });
      return { text: '已购买', ground: colors.green, onPress: openOrder };
    }
    // Comes after the payment check, so whoever bought the last place still gets the way to the
    // order. This button has no `onPress`.
    if (seckill && isSoldOut(seckill)) return { text: '已售罄', ground: colors.faint };
    return { text: '联系方式', ground: colors.ink, onPress: showContact };
  }

  return (
    <>
      <FooterBar>
        <FooterButton
          text={isFavorite ? '已收藏' : '收藏'}
          icon={Star}
          color={isFavorite ? colors.accent : colors.secondary}
          fill={isFavorite ? colors.accent : undefined}
          flex={0.8}
          onPress={() => detail && onCollect(!isFavorite)}
        />
        <FooterButton color={colors.white} {...middleButton()} />
        <FooterButton text="感兴趣" color={colors.white} ground={colors.accent} onPress={goMsg} />
      </FooterBar>
      <ContactDialog ref={contactDialog} />
    </>
  );
}
