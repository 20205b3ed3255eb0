import Ban from 'lucide-react-native/icons/ban';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import type { ContactReveal } from '@/components/contact/ContactReveal';
import { colors } from '@/components/styles';
import { FooterBar, FooterButton, Text } from '@/components/uiKit';

interface Props {
  user: UserInfo;
  contact: RefObject<ContactReveal | null>;
  /** The owner has pressed a button that visitors do not get yet. */
  onLockedPress: () => unknown;
}

const LOCKED = { color: colors.muted, ground: colors.line };

/** The ban notice, or the ways to contact a tattooist. */
export function ProfileFooter({ user, contact, onLockedPress }: Props) {
  const viewer = useOwnerInfo();
  const isOwn = sameId(viewer.userId, user.userId);
  if (user.cancel) return null;

  if (user.banned) {
    return (
      <FooterBar>
        <Ban size={17} color={colors.red} />
        <Text style={styles.banned}>{isOwn ? '您已被封号，如有疑问请联系客服' : '该用户已被封禁'}</Text>
      </FooterBar>
    );
  }

  const isPublic = user.contactType === 1;
  const isOwnAsTattooist = isOwn && isTattoo(viewer);
  if (!isTattoo(user) || !(isPublic || isOwnAsTattooist)) return null;

  const phone = () => passesLogin() && contact.current?.phone();
  const weChat = () =>
    passesLogin() && (isOwnAsTattooist ? contact.current?.askOwnWeChat() : contact.current?.weChat());
  const locked = isPublic ? undefined : { ...LOCKED, onPress: onLockedPress };
  return (
    <FooterBar>
      <FooterButton text="电话" icon={Phone} ground={colors.ground} onPress={phone} {...locked} />
      <FooterButton
        text="微信联系"
        icon={MessageCircle}
        flex={2}
        color={colors.white}
        ground={colors.accent}
        onPress={weChat}
        {...locked}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  banned: { fontSize: 14, color: colors.red },
});
