import { Linking, StyleSheet } from 'react-native';
import { log } from '@/app/log';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text } from '@/components/uiKit';
import type { Exhibition } from './api';
import { isWebAddress, splitLink } from './exhibitionTexts';

type Props = { block: NonNullable<Exhibition['descriptions']>[number] };

const INDENT = ' '.repeat(8);

/** Organisers write these texts, so nothing but a web page is ever opened. */
function Link({ address }: { address: string }) {
  if (!isWebAddress(address)) return address;
  const open = () => void Linking.openURL(address).catch((error: unknown) => log('An error occurred', error));
  return (
    <Text accessibilityRole="link" style={styles.link} onPress={open}>
      {address}
    </Text>
  );
}

export function DescriptionBlock({ block: { key, value } }: Props) {
  if (key === 'pic') return <NetImage source={value} cut={false} style={styles.picture} />;
  if (key !== 'text' || !value) return null;
  const parts = splitLink(value);
  if (!parts) return <Text style={styles.paragraph}>{INDENT + value}</Text>;
  return (
    <Text style={styles.paragraph}>
      {parts.before}
      <Link address={parts.address} />
      {parts.after}
    </Text>
  );
}

const styles = StyleSheet.create({
  picture: { width: windowWidth, marginTop: 12 },
  paragraph: { marginTop: 12, marginHorizontal: pageMargin2, fontSize: 14, lineHeight: 24 },
  link: { color: colors.blue, textDecorationLine: 'underline' },
});
