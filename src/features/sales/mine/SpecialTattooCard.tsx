import { StyleSheet } from 'react-native';
import { FeedType } from '@/app/records/feed';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { ManuscriptStamp } from '@/assets/manuscript/ManuscriptStamp';
import { OfferCell } from '../components/OfferCell';
import { hiddenState } from '../offerRules';

/** One of the user's own offers, stamped with its review or shelf state. Two fill a row. */
export function SpecialTattooCard({ data }: { data: SpecialTattoo }) {
  if (data.type !== FeedType.specialOffer) return null;
  const state = hiddenState(data);
  return <OfferCell offer={data} badge={state && <ManuscriptStamp kind={state} style={styles.stamp} />} />;
}

const styles = StyleSheet.create({
  stamp: { position: 'absolute', top: 0, right: 0 },
});
