import { useState } from 'react';
import { reportReturnKey } from '@/platform/returnKey';
import { Input, type InputProps } from '../widgets/Input';

interface Props extends InputProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** Some Android keyboards report one press of the return key twice. */
const ECHO_MS = 300;

function createEchoTest() {
  let lastTime = -Infinity;
  return () => {
    const gap = performance.now() - lastTime;
    lastTime = performance.now();
    return gap < ECHO_MS;
  };
}

/** A multi-line field whose return key ends the text with a line break, unless it is empty. */
export function ParagraphInput(props: Props) {
  const [isEcho] = useState(createEchoTest);

  function breakLine() {
    if (!isEcho() && props.value) props.onChangeText(`${props.value}\n`);
  }

  return <Input multiline {...reportReturnKey(breakLine)} {...props} />;
}
