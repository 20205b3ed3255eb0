/*
 * Turns the seckill part of the home reply into one card: a heading with the countdown, then a
 * grid of pictures with the price and the struck price below. It holds no state and requests
 * nothing, so it changes only when its parent hands it another `home`. The countdown gets the
 * milliseconds left together with the reply object they came in.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Grid, NetImage, Text, Touchable } from '@/components/uiKit';
import { Price, StruckPrice } from '../components/Price';
import { KillView } from '../goods/KillView';
import type { MarketHomeData } from './api';

/** The home's seckill goods. A tap anywhere opens the seckill page. */
export function SeckillStrip({ home }: { home: MarketHomeData }) {
  // A missing `sec_kill` leaves the grid empty instead of throwing. The goods are keyed by
  // position, as nothing in them is used as an identity here.
  return (
    <Touchable activeOpacity={0.8} style={styles.card} onPress={() => navigation.push('SecKill')}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.title}>限时秒杀</Text>
        <KillView time_kill={home.sec_kill_time} source={home} />
        <Text style={styles.link}>会员专享</Text>
        <Arrow size={14} />
      </View>
      <Grid style={styles.grid}>
        {home.sec_kill?.map(({ pic, price, price_cost }, index) => (
          <View key={index} style={styles.goods}>
            <NetImage source={pic} style={styles.picture} />
            <Text numberOfLines={1}>
              <Price amount={price} sign="¥" size={14} />{' '}
              <StruckPrice amount={price_cost} sign="¥" size={11} />
            </Text>
          </View>
        ))}
      </Grid>
    </Touchable>
  );
}

/**
 * Three goods take 99.99% of the width, so the third still fits beside the other two. The auto
 * margin of `link` pushes it and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: pageMargin2, borderRadius: 6, backgroundColor: colors.white },
  heading: { height: 44, paddingLeft: 12, paddingRight: 8 },
  title: { marginRight: 8, fontSize: 16, fontWeight: '700', color: colors.ink },
  link: { marginLeft: 'auto', fontSize: 12, color: colors.muted },
  grid: { rowGap: 12, paddingBottom: 12 },
  goods: { width: '33.33%', alignItems: 'center', gap: 6 },
  picture: { width: 73, height: 60, borderRadius: 4, backgroundColor: colors.ground },
});
