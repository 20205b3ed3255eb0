import type { Ref } from 'react';
import { postPersonalActionAPI } from '@/app/api/statistics';
import type { UserInfo } from '@/app/records/user';
import { ContactReveal } from '@/components/contact/ContactReveal';

interface Props {
  user: UserInfo;
  isOwn: boolean;
  ref?: Ref<ContactReveal>;
}

/** A tattooist's contact details. Every look at somebody else's is reported to the server. */
export function ProfileContact({ user, isOwn, ref }: Props) {
  function record(action: 'clickWx' | 'clickPhone', ownWxNum?: string) {
    if (!isOwn) void postPersonalActionAPI(user.userId, action, ownWxNum);
  }

  return (
    <ContactReveal
      ref={ref}
      subject="纹身师"
      wxNum={user.wxNum}
      phone={user.workPhone}
      quota={user}
      isOwn={isOwn}
      noWeChatText="该用户没有设置微信"
      noPhoneText="该用户没有设置手机号"
      onAttempt={record}
      onDecline={() => record('clickWx', '')}
    />
  );
}
