/*
 * The page shows the app's name and version, the ways to reach its maker, and links to the two
 * legal texts. The body holds the icon, the version and the contacts, while the footer holds the
 * links and the maker's notice. Contact and PageLink are local helpers that keep the repeated rows
 * alike. The texts from settings are read while drawing, not when the module is loaded.
 */
import { StyleSheet, View } from 'react-native';
import { getVersion } from '@/app/deviceInfo';
import { REGISTER_PROTOCOL, SECRET_POLICY } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { settings } from '@/app/settings/settings';
import { AppIcon } from '@/assets/brand/AppIcon';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, NavBar, Screen, Text, TextButton } from '@/components/uiKit';

/**
 * Selectable, so that a long press can copy the address. The value is nested in the label's Text,
 * which keeps both in one flowing line and lets only the value take its own colour.
 */
function Contact({ label, value }: { label: string; value: string }) {
  return (
    <Text selectable style={styles.contact}>
      {label}
      <Text style={styles.address}>{value}</Text>
    </Text>
  );
}

/**
 * The title serves twice, as the button's text and as a parameter of the WebView route.
 */
function PageLink({ title, uri }: { title: string; uri: string }) {
  return (
    <TextButton text={title} style={styles.link} onPress={() => navigation.push('WebView', { uri, title })} />
  );
}

export class AboutUsScreen extends Screen<'AboutUs'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="关于我们" />;
  }

  override renderBody() {
    return (
      <>
        <View style={styles.product}>
          <AppIcon size={68} />
          <Text style={styles.name}>Quorlin</Text>
          <Text style={styles.small}>{`V${getVersion()}`}</Text>
        </View>
        <View style={styles.contacts}>
          <Contact label="官方网站：" value={settings.siteUrl} />
          <Divider />
          <Contact label="官方邮箱：" value={settings.contactEmail} />
        </View>
      </>
    );
  }

  /**
   * The e-mail address is repeated here as plain small print; the selectable one is in the body.
   */
  override renderFooter() {
    return (
      <View style={styles.foot}>
        <View style={styles.links}>
          <PageLink title="隐私政策" uri={SECRET_POLICY} />
          <Divider vertical inset={10} thickness={1} color={colors.faint} />
          <PageLink title="服务协议" uri={REGISTER_PROTOCOL} />
        </View>
        <Text style={styles.small}>{settings.makerNotice}</Text>
        <Text style={styles.small}>{settings.contactEmail}</Text>
      </View>
    );
  }
}

/**
 * The foot's bottom padding is 20 plus NavBar.IphoneXTH, so its last line stays clear of the
 * screen's edge by at least 20 when that constant is not negative.
 */
const styles = StyleSheet.create({
  product: { alignItems: 'center', paddingTop: 48, paddingBottom: 36 },
  name: { marginTop: 14, marginBottom: 2, fontSize: 20, fontWeight: 'bold', color: colors.ink },
  small: { fontSize: 12, lineHeight: 19, color: colors.muted, textAlign: 'center' },
  contacts: { paddingLeft: pageMargin2, backgroundColor: colors.white },
  contact: { paddingVertical: 16, fontSize: 14, color: colors.ink },
  address: { color: colors.secondary },
  foot: { alignItems: 'center', paddingHorizontal: pageMargin2, paddingBottom: 20 + NavBar.IphoneXTH },
  links: { flexDirection: 'row', gap: 12 },
  link: { height: 32, fontSize: 13, color: colors.blue },
});
