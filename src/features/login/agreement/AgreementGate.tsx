import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ProtocolPrivacyDialog } from './dialogs';

/** What a reference to the gate holds. */
export interface AgreementGate {
  /** Follows the tick row. The row does not follow the gate: accepting in the dialog leaves it as it is. */
  setAgree(isAgree: boolean): void;
  /** Whether this login may go on. If not, the dialog asks. */
  lets(loginType: number): boolean;
}

interface Props {
  /** Starts the login that was held back, which the gate now lets through. */
  onResume: (loginType: number) => unknown;
  wrapperStyle?: StyleProp<ViewStyle>;
  ref: Ref<AgreementGate>;
}

/** Holds every login back until the agreements are accepted. Draw it among the floating views. */
export function AgreementGate({ onResume, wrapperStyle, ref }: Props) {
  const isAgree = useRef(false);
  const [heldType, setHeldType] = useState<number>();

  useImperativeHandle(ref, () => ({
    setAgree(value) {
      isAgree.current = value;
    },
    lets(loginType) {
      if (!isAgree.current) setHeldType(loginType);
      return isAgree.current;
    },
  }));

  const hide = () => setHeldType(undefined);
  const agree = () => {
    hide();
    isAgree.current = true;
    if (heldType !== undefined) onResume(heldType);
  };

  return (
    <ProtocolPrivacyDialog
      visible={heldType !== undefined}
      wrapperStyle={wrapperStyle}
      onCancel={hide}
      onAgree={agree}
    />
  );
}
