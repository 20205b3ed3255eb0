import { StyleSheet } from 'react-native';
import { FeedType } from '@/app/records/feed';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { hiddenState } from '@/components/listing/shelfRules';
import { OfferCell } from '../components/OfferCell';

/** One of the user's own offers, stamped with its review or shelf state. Two fill a row. */
export function SpecialTattooCard({ data }: { data: SpecialTattoo }) {
  if (data.type !== FeedType.specialOffer) return null;
  const state = hiddenState(data);
  return <OfferCell offer={data} badge={state && <ReviewStamp backed kind={state} style={styles.stamp} />} />;
}

const styles = StyleSheet.create({
  stamp: { position: 'absolute', top: 0, right: 0 },
});
