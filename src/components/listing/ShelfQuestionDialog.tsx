import { Dialog } from '../dialogs/Dialog';

export type ShelfQuestion = 'takeOff' | 'putOn' | 'remove';

interface Props {
  question?: ShelfQuestion;
  titles: Record<ShelfQuestion, string>;
  onCancel: () => unknown;
  onConfirm: () => unknown;
}

export function ShelfQuestionDialog({ question, titles, ...buttons }: Props) {
  if (!question) return null;
  const content = question === 'remove' ? '本操作不可逆' : undefined;
  return <Dialog visible title={titles[question]} content={content} {...buttons} />;
}
