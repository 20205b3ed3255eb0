import type { ReactNode } from 'react';
import { WideButton } from '../../components/buttons';
import { FormPage } from '../../components/FormPage';
import { Heading } from '../../components/texts';
import type { GuideInfo } from '../guideInfo';
import type { PageType } from '../guidePages';

export type AnswerType = Exclude<PageType, 'shenfen'>;

export interface Answer<Type extends AnswerType> {
  type: Type;
  data: GuideInfo[Type];
}

/** A page starts from the stored answer and keeps its edits to itself until the user confirms them. */
export interface PageProps<Type extends AnswerType> {
  type: Type;
  nextAction: (answer: Answer<Type>) => unknown;
}

interface Props {
  title: string | string[];
  isValid: boolean;
  /** The button works even while it is grey. */
  isOptional?: boolean;
  onNext: () => unknown;
  children: ReactNode;
}

export function GuidePage({ title, isValid, isOptional, onNext, children }: Props) {
  const next = () => (isValid || isOptional) && onNext();
  return (
    <FormPage footer={<WideButton text="下一步" active={isValid} onPress={next} />}>
      <Heading title={title} />
      {children}
    </FormPage>
  );
}
