import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import { isOne } from '@/app/records/common';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, IconButton, Text, Touchable } from '@/components/uiKit';
import { SwipeDeleteRow } from '../components/SwipeDeleteRow';
import { GoodsTag } from '../components/tags';
import { regionText } from './addressRules';
import type { MarketAddress } from './types';

interface Props {
  data: MarketAddress;
  onClick: (address: MarketAddress) => unknown;
  onEditPress: (address: MarketAddress) => unknown;
  onRemovePress: (address: MarketAddress) => unknown;
}

export function MarketAddressRow({ data, onClick, onEditPress, onRemovePress }: Props) {
  return (
    <SwipeDeleteRow onRemovePress={() => onRemovePress(data)}>
      <View style={commonStyles.row}>
        <Touchable style={styles.lines} onPress={() => onClick(data)}>
          <View style={commonStyles.row}>
            {isOne(data.latestUse) && <GoodsTag text="默认" style={styles.mark} />}
            <Text numberOfLines={1} style={[styles.person, styles.name]}>
              {data.receiver_name}
            </Text>
            <Text style={styles.person}>{data.phone}</Text>
          </View>
          <Text style={styles.place}>
            {regionText(data)}
            {data.place}
          </Text>
        </Touchable>
        <IconButton
          icon={SquarePen}
          label="编辑地址"
          size={18}
          color={colors.muted}
          style={styles.edit}
          onPress={() => onEditPress(data)}
        />
      </View>
      <Divider inset={pageMargin2} />
    </SwipeDeleteRow>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 8, paddingVertical: 16, paddingLeft: pageMargin2 },
  mark: { marginRight: 8 },
  person: { fontSize: 16, color: colors.ink },
  name: { flexShrink: 1, marginRight: 28 },
  place: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  edit: { width: 50, height: 50 },
});
