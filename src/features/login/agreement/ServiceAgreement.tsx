import { useEffect, useState } from 'react';
import { NativeUserAgreemen } from '@/app/host/NativeUserAgreemen';
import { NativeUtils } from '@/app/host/NativeUtils';
import { storage } from '@/app/storage/storage';
import { ServiceAgreementDialog } from './dialogs';

const ACCEPTED_KEY = 'notShowAgreementDialog';

/** Shows the service agreement until it has been accepted on this device. For iOS only. */
export function ServiceAgreement() {
  const [accepted, setAccepted] = useState(true);

  useEffect(() => {
    void storage.find<{ value?: boolean }>(ACCEPTED_KEY).then((entry) => {
      setAccepted(Boolean(entry?.value));
      if (entry) NativeUserAgreemen.checkNoticePermission();
    });
  }, []);

  const accept = () => {
    setAccepted(true);
    void storage.saveValue(ACCEPTED_KEY, true);
    NativeUtils.requestIDFA();
    NativeUserAgreemen.agreeUserAgreement();
  };

  return <ServiceAgreementDialog visible={!accepted} onAgree={accept} />;
}
