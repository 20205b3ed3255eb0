import Eye from 'lucide-react-native/icons/eye';
import EyeClosed from 'lucide-react-native/icons/eye-closed';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { colors } from '@/components/styles';
import { IconButton, type Input } from '@/components/uiKit';
import { checked, MAX_PASSWORD_LENGTH, MIN_PASSWORD_LENGTH } from './checks';
import { FieldInput, FieldRow } from './parts';

/** What a reference to the field holds. */
export interface PasswordInput {
  /** Throws when the password is missing or too short. */
  getValue(): string;
  focus(): void;
}

interface Props {
  placeholder?: string;
  /** Hears after every change whether the password is long enough. */
  validated?: (isValid: boolean) => unknown;
  /** It takes the focus when it is shown. False while its tab is out of view. */
  shown?: boolean;
  ref?: Ref<PasswordInput>;
}

export function PasswordInput({ placeholder = '在这里输入密码', validated, shown = true, ref }: Props) {
  const input = useRef<Input>(null);
  const [value, setValue] = useState('');
  const [secure, setSecure] = useState(true);

  useImperativeHandle(ref, () => ({
    getValue: () => checked('password', value),
    focus: () => input.current?.focus(),
  }));

  useEffect(() => {
    if (shown) input.current?.focus();
  }, [shown]);

  const change = (text: string) => {
    setValue(text);
    validated?.(text.length >= MIN_PASSWORD_LENGTH);
  };

  return (
    <FieldRow>
      <FieldInput
        ref={input}
        autoFocus={shown}
        autoCorrect={false}
        secureTextEntry={secure}
        maxLength={MAX_PASSWORD_LENGTH}
        placeholder={placeholder}
        value={value}
        onChangeText={change}
      />
      <IconButton
        icon={secure ? EyeClosed : Eye}
        label={secure ? '显示密码' : '隐藏密码'}
        size={19}
        color={colors.muted}
        onPress={() => setSecure(!secure)}
      />
    </FieldRow>
  );
}
