import type { HostCore } from '../HostCore';
import { AlertSheet, type AlertContent } from './AlertSheet';
import { ChoiceSheet, type ChoiceContent } from './ChoiceSheet';

/** A sheet of choices from the bottom of the screen. Answers undefined when it is cancelled. */
export function choose<Value>({ overlays }: HostCore, content: ChoiceContent<Value>) {
  return overlays.ask<Value>((onAnswer) => <ChoiceSheet {...content} onAnswer={onAnswer} />);
}

/** An alert in the middle of the screen. Answers whether the user agreed. */
export async function confirm({ overlays }: HostCore, content: AlertContent) {
  return (
    (await overlays.ask<boolean>((onAnswer) => <AlertSheet {...content} onAnswer={onAnswer} />)) === true
  );
}

/** An alert that only informs. Nobody waits for it. */
export function inform(core: HostCore, title: string, message: string) {
  void confirm(core, { title, message, yes: '好' });
}
