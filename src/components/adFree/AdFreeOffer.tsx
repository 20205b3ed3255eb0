import { useEffect, useRef } from 'react';
import { offersAdFreeApproval, offersAdFreeCard } from '@/app/ads/adFree';
import { isTattoo, isTourist } from '@/app/roles';
import { userKey } from '@/app/storage/keys';
import { isFirstSight } from '@/app/storage/seenMarks';
import { store } from '@/app/store/store';
import { DismissAdCardTipDialog } from './DismissAdCardTipDialog';
import { NameApproveGuideDialog } from './NameApproveGuideDialog';
import type { AdFreeDialogHandle } from './useAdFreeDialog';

interface Props {
  /** The user's id is added to it. */
  seenKey: string;
  title: string;
  tattooistText: string;
  fanText: string;
}

/** On a user's first visit, shows how to get rid of ads: by real-name approval for a tattooist, by a card for a fan. */
export function AdFreeOffer({ seenKey, title, tattooistText, fanText }: Props) {
  const approval = useRef<AdFreeDialogHandle>(null);
  const card = useRef<AdFreeDialogHandle>(null);

  useEffect(() => {
    const { app } = store.state;
    const offersCard = offersAdFreeCard(app) && !isTourist(app.userInfo) && !isTattoo(app.userInfo);
    if (!offersCard && !offersAdFreeApproval(app)) return;
    void isFirstSight(userKey(seenKey)).then(
      (isFirst) => isFirst && (offersCard ? card : approval).current?.show(),
    );
  }, [seenKey]);

  return (
    <>
      <NameApproveGuideDialog ref={approval} title={title} content={tattooistText} />
      <DismissAdCardTipDialog ref={card} title={title} content={fanText} />
    </>
  );
}
