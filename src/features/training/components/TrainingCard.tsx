import { memo, type ReactNode } from 'react';
import { navigation } from '@/app/navigation/navigation';
import type { Admission } from '../types';
import { Instructions, isClassPost, Rules, ShopHeader } from './admissionSections';
import { CardFoot, CardFrame, CardLabel } from './CardFrame';

interface Props {
  item: Admission;
  /** Stands at the top right. */
  label?: ReactNode;
  /** Opens nothing, and leaves out time and place. */
  forChoosing?: boolean;
  /** Ends the card. */
  children?: ReactNode;
}

/** What every card of an admission post shows. */
export function AdmissionCard({ item, label, forChoosing, children }: Props) {
  const open = () => navigation.push('TrainingDetail', { _id: item._id });
  return (
    <CardFrame ribbon={isClassPost(item) ? 'class' : 'apprentice'} onPress={forChoosing ? undefined : open}>
      <ShopHeader item={item}>{label}</ShopHeader>
      <Instructions item={item} />
      <Rules item={item} />
      {item.companyInfo && !forChoosing && <CardFoot time={item.updated} place={item.companyInfo} />}
      {children}
    </CardFrame>
  );
}

export const TrainingCard = memo(function TrainingCard({ item }: Pick<Props, 'item'>) {
  return <AdmissionCard item={item} label={<CardLabel text="联系方式" />} />;
});
