/*
 * Shows the bound card with its holder, bank and last digits on the bank's colour, and leads to
 * the form that replaces it. Everything comes from the navigation params; nothing is fetched here.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { BankIcon } from '@/assets/bank/BankIcon';
import { colors, pageMargin2 } from '@/components/styles';
import { PillButton, Screen, Text } from '@/components/uiKit';
import { findBank } from './banks';

export class MyBankCardScreen extends Screen<'MyBankCard'> {
  override getHeaderProps() {
    return { title: '我的银行卡', back: true };
  }

  override renderBody() {
    // Without a card in the params the fields fall back, and the tail is left without digits
    // instead of failing.
    const { bank: code, cardNum = '', name } = this.navigationParams.bankcard ?? {};
    // An unlisted code such as "NOBANK" gives undefined: both icons and the bank's name drop out
    // and the ground turns slate.
    const bank = findBank(code);
    // The number is made a string first, so a numeric one can be sliced too; "123" is shown whole.
    // The button passes a `backTime` of 2 so that a successful binding closes this screen as well,
    // which would still show the old card from its params.
    return (
      <View style={styles.page}>
        <View style={[styles.card, { backgroundColor: bank?.color ?? colors.slate }]}>
          {bank && <BankIcon mark={bank.mark} color={bank.color} size={170} style={styles.watermark} />}
          {bank && <BankIcon mark={bank.mark} color={bank.color} size={46} />}
          <View style={styles.lines}>
            <Text numberOfLines={1} style={styles.holder}>
              {name}
            </Text>
            <Text style={styles.bank}>{bank?.name}</Text>
            <Text style={styles.tail}>{`尾号${String(cardNum).slice(-4)}`}</Text>
          </View>
        </View>
        <PillButton
          text="更换银行卡"
          height={46}
          color={colors.ink}
          onPress={() => navigation.push('BandingBankCard', { backTime: 2 })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: pageMargin2 },
  card: { height: 150, flexDirection: 'row', gap: 14, padding: 20, borderRadius: 12, overflow: 'hidden' },
  watermark: { position: 'absolute', top: 8, right: -30, opacity: 0.12 },
  lines: { flex: 1, gap: 3 },
  holder: { fontSize: 18, fontWeight: '600', color: colors.white },
  bank: { fontSize: 13, color: 'rgba(255,255,255,0.85)' },
  tail: { marginTop: 'auto', fontSize: 22, fontWeight: '600', letterSpacing: 2, color: colors.white },
});
