import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { Commodity, type CommodityProps } from '../goods/commodityCards';
import { GoodsSection } from '../goods/GoodsSection';
import type { MarketCommodity } from '../types';

interface Props {
  title?: string;
  commodities: MarketCommodity[];
  /** The kind of goods that do not name their own. */
  type?: string;
  Component?: ComponentType<CommodityProps>;
  onMorePress: () => unknown;
}

/** A section of the featured list. */
export function CommodityGroup({ title, commodities, type, Component = Commodity, onMorePress }: Props) {
  return (
    <View>
      <GoodsSection title={title}>
        {commodities.map((data, index) => (
          <Component key={index} data={data} type={type} />
        ))}
      </GoodsSection>
      <Touchable style={[commonStyles.row, styles.more]} onPress={onMorePress}>
        <Text style={styles.moreText}>查看更多</Text>
        <Arrow size={14} color={colors.muted} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  more: {
    height: 40,
    justifyContent: 'center',
    marginHorizontal: pageMargin2,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  moreText: { fontSize: 13, color: colors.secondary },
});
