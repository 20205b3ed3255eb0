import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TradeBanner } from '@/assets/guide/TradeBanner';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Body, NavBar } from '@/components/uiKit';
import { WideButton } from '../components/buttons';
import { Heading } from '../components/texts';

interface Props {
  title: string;
  onSave?: () => unknown;
  children: ReactNode;
}

/** The layout of the pages about a tattooist's trade: a card under a header picture. */
export function TradeCard({ title, onSave, children }: Props) {
  return (
    <View style={styles.page}>
      <Body>
        <View style={styles.banner}>
          <TradeBanner size={windowWidth} />
        </View>
        <View style={styles.card}>
          <Heading title={title} />
          {children}
        </View>
        {onSave && <WideButton text="保存" style={styles.save} onPress={onSave} />}
      </Body>
      <KeyboardSpacer color="transparent" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  banner: { paddingTop: Math.max(NavBar.statusBarH, 24), paddingBottom: 40, backgroundColor: colors.night },
  card: {
    marginTop: -44,
    marginHorizontal: 16,
    paddingHorizontal: 20,
    paddingBottom: 28,
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.06)',
  },
  save: { margin: 28 },
});
