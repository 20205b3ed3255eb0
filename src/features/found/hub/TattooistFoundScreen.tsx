/*
 * Lays out a scrolling page of entries, each of which leads to another area when pressed. The shop
 * entry exists on iOS only and passes a click count and a phone check before it navigates, while
 * the other entries push their route directly. The screen has no header, so its own padding keeps
 * the content clear of the status bar above and the host's tab bar below.
 */
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Repeat from 'lucide-react-native/icons/repeat-2';
import Store from 'lucide-react-native/icons/store';
import { ScrollView, StyleSheet, View } from 'react-native';
import { statisticalClick } from '@/app/api/statistics';
import { counted } from '@/app/counted';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { isIphoneX, navBarMetrics } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Divider, Text, Touchable, WhiteScreen } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { isIOS } from '@/platform/os';
import { IconTile } from './IconTile';

interface EntryProps {
  title: string;
  subtitle: string;
  icon: Icon;
  color: string;
  /**
   * Returning `unknown` lets plain handlers and ones that return a promise fit alike.
   */
  onPress: () => unknown;
}

const MARKET_ENTRY_CLICK = 2;
const ROOM_BELOW = 150;

/**
 * Gives 49 off iOS, and on iOS 93 or 69 depending on `isIphoneX()`. With `ROOM_BELOW` added, the
 * bottom padding of the page comes to 199, 243 or 219.
 */
function hostTabBarRoom() {
  if (!isIOS) return 49;
  return isIphoneX() ? 93 : 69;
}

function Entry({ title, subtitle, icon, color, onPress }: EntryProps) {
  return (
    <Touchable style={[commonStyles.row, styles.entry]} onPress={onPress}>
      <IconTile icon={icon} color={color} size={48} />
      <View style={commonStyles.fill}>
        <Text style={styles.entryTitle}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <Arrow size={20} />
    </Touchable>
  );
}

/** The tattooists' discover page: fixed entries into other areas of the app. */
export class TattooistFoundScreen extends WhiteScreen<'TattooistFound'> {
  override renderHeader() {
    // With no header above the body, `styles.page` has to add the status bar's height itself.
    return null;
  }

  override renderBody() {
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: ROOM_BELOW + hostTabBarRoom() }]}
      >
        <Text style={styles.title}>发现</Text>
        <Text style={styles.lead}>你需要的功能都在这！</Text>
        <Divider style={styles.line} />
        {isIOS && (
          <Entry
            title="器材商城"
            subtitle="专属纹身师的商城"
            icon={Store}
            color={colors.accent}
            onPress={this._openMarket}
          />
        )}
        <Entry
          title="招生收徒"
          subtitle="签约培训机构有保障"
          icon={GraduationCap}
          color={colors.pink}
          onPress={counted('found_training_tattoo', () => navigation.push('JSh5SourceView'))}
        />
        <Entry
          title="求职招聘"
          subtitle="关于招聘的信息都在这"
          icon={BriefcaseBusiness}
          color={colors.blue}
          onPress={() => navigation.push('job')}
        />
        <Entry
          title="二手交易"
          subtitle="闲置物品随时卖钱"
          icon={Repeat}
          color={colors.green}
          onPress={() => navigation.push('secondHand')}
        />
      </ScrollView>
    );
  }

  /**
   * Created once per screen instance, so each render hands the entry the same wrapped function.
   * The arrow function keeps `this` when the button calls it.
   */
  private readonly _openMarket = oneAtATime(async () => {
    // Sent before the phone check, so a press that gets no further is counted too. It is not
    // awaited, so a slow request does not hold back the navigation.
    void statisticalClick({ type: MARKET_ENTRY_CLICK });
    // The shop opens only if the gate resolves to a truthy value; a user without a bound phone
    // ends up on `BindPhoneInput` instead.
    if (await passesPhoneGate(this.nav)) this.nav.push('MarketHome');
  });
}

const styles = StyleSheet.create({
  page: { paddingTop: navBarMetrics.statusBarH + 30, paddingHorizontal: pageMargin2 },
  title: { fontSize: 28, fontWeight: 'bold', color: colors.ink },
  lead: { marginTop: 6, fontSize: 14, color: colors.muted },
  line: { marginTop: 20, marginBottom: 8 },
  entry: { gap: 14, height: 78 },
  entryTitle: { fontSize: 16, fontWeight: '600', color: colors.ink },
  subtitle: { marginTop: 4, fontSize: 12, color: colors.muted },
});
