/*
 * Builds the page's prompt cards on top of `PromptCard`, with a picture, a text and the answers to
 * it. Whether a card is due is left to the caller, except for the invitation, which checks its
 * stored dismissal itself. Some answers navigate directly; others go back through `onBind`,
 * `onDone` or `onConfirm`, so that the page can update what it shows.
 */
import BellRing from 'lucide-react-native/icons/bell-ring';
import Smartphone from 'lucide-react-native/icons/smartphone';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import VenusAndMars from 'lucide-react-native/icons/venus-and-mars';
import { StyleSheet, View } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { navigation } from '@/app/navigation/navigation';
import { maskPhone } from '@/app/phoneText';
import { SHOW_JOIN_COMPANY_TIP } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { useOwnerInfo } from '@/app/store/useAppState';
import { SocialIcon } from '@/assets/social/SocialIcon';
import { colors } from '@/components/styles';
import { IconTile } from '../components/IconTile';
import { PromptButton, PromptCard } from './PromptCard';

interface Props {
  /** The card's colour, which must stand out from the page's. */
  ground: string;
}

/**
 * One size for the icon tiles and the WeChat logo keeps the titles of stacked cards in line.
 */
const PICTURE = 36;

export function GenderPrompt({ ground }: Props) {
  return (
    <PromptCard
      picture={<IconTile icon={VenusAndMars} tint={colors.pink} size={PICTURE} />}
      title="选择性别"
      notes={['设置性别会有更多朋友与你沟通哦']}
      ground={ground}
      action="去设置"
      onPress={() => navigation.push('GenderSetting')}
    />
  );
}

/** For a shop owner, until it has been closed once. */
export function InvitationPrompt() {
  // Only closing is tied to the dismissal. Opening the team screen does not store it.
  const { visible, dismiss } = useUntilDismissed(SHOW_JOIN_COMPANY_TIP);
  if (!visible) return null;
  return (
    <PromptCard
      picture={<IconTile icon={UserRoundPlus} tint={colors.accent} size={PICTURE} />}
      title="邀请成员加入你的团队！"
      notes={['和成员一起打造属于你的顶级店铺']}
      ground={colors.accentPale}
      onPress={() => navigation.push('ManageTeam')}
      onClose={dismiss}
    />
  );
}

/**
 * The tap goes to the caller because the platforms differ afterwards: the card stays on iOS and
 * goes on Android.
 */
export function WeChatPrompt({ ground, onBind }: Props & { onBind: () => unknown }) {
  return (
    <PromptCard
      picture={<SocialIcon kind="wechat" size={PICTURE} />}
      title="绑定微信"
      notes={['绑定后可直接使用微信一键登录']}
      ground={ground}
      action="去绑定"
      onPress={onBind}
    />
  );
}

export function NoticePermissionPrompt({ ground, onDone }: Props & { onDone: () => unknown }) {
  // Builds the handler for either answer: the host is told first, then the page. The host's result
  // is not awaited, so `onDone` runs whatever the user goes on to choose. The host methods are
  // passed as bare references and called without a receiver, so they must not depend on `this`.
  const finishWith = (tellHost: () => unknown) => () => {
    tellHost();
    onDone();
  };
  return (
    <PromptCard
      picture={<IconTile icon={BellRing} tint={colors.blue} size={PICTURE} />}
      title="开启消息通知"
      notes={['评论、私信和订单动态不再错过']}
      ground={ground}
      onPress={finishWith(ReVoravaduz.showNoticePermission)}
      onClose={finishWith(ReVoravaduz.setMineDynamicInVersion)}
    />
  );
}

/**
 * Confirming does not hide the card here. The caller has to remove it, and does so only once the
 * server has accepted the number.
 */
export function PhonePrompt({ ground, onConfirm }: Props & { onConfirm: () => unknown }) {
  // The number comes from the signed-in user's state, not from the page's record, and is shown
  // masked: 13812345678 reads 138****5678.
  const { phonenum } = useOwnerInfo();
  return (
    <PromptCard
      picture={<IconTile icon={Smartphone} tint={colors.accent} size={PICTURE} />}
      title={`你绑定的手机是 ${maskPhone(phonenum)} 吗？`}
      notes={['手机换号可能导致无法正常使用Quorlin', '请确认是否已经换号']}
      ground={ground}
    >
      <View style={styles.answers}>
        <PromptButton quiet text="绑定新手机号" onPress={() => navigation.push('ChangePhone')} />
        <PromptButton text="继续使用此手机号" onPress={onConfirm} />
      </View>
    </PromptCard>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
});
