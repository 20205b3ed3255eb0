import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Company } from '@/app/records/company';
import { pageMargin2 } from '@/components/styles';
import { ShopRow } from './ShopRow';

interface Props {
  item: Company;
  index: number;
}

export function SearchCompanyRow({ item, index }: Props) {
  return (
    <ShopRow
      shop={item}
      showsClerks={!!item.v}
      style={[styles.card, index > 0 && styles.further]}
      onPress={() => navigation.push('Company', { _id: String(item.companyId ?? '') })}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: pageMargin2 },
  further: { marginTop: 10 },
});
