/*
 * Draws the hub's notices: the strips about location and signing in the header, the tips in the
 * list's first row, and an alert with one button. The strips and tips read the signed-in user from
 * the store, where they need it, and render nothing for users they do not concern. Actions that
 * depend on the screen, such as creating or joining a shop, come in as callbacks, while the others
 * navigate or call the host directly.
 */
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sales } from '@/app/host/sales';
import { logError } from '@/app/log';
import { navigation } from '@/app/navigation/navigation';
import { hasShop, isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, ArrowLink, IconButton, PillButton, Text, Touchable } from '@/components/uiKit';
import { NotRankedTip, promptStyles } from '../prompts';
import { SigningPlaces } from '../SigningPlaces';

export function LocationClosedBanner() {
  // Closing is remembered only by this mounted component. It is saved nowhere, so a newly mounted
  // banner shows again.
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;
  // The button only asks the host to open the location service, and a failure is logged. The
  // banner does not hide itself after that: it goes when the screen stops rendering it.
  return (
    <View style={[commonStyles.row, styles.strip, styles.location]}>
      <MapPinOff size={20} color={colors.accent} />
      <View style={commonStyles.fill}>
        <Text style={styles.locationTitle}>定位服务未开启</Text>
        <Text style={styles.locationLine}>开启后可查看附近店铺及内容</Text>
      </View>
      <PillButton
        text="立即开启"
        onPress={() => sales.openLocationAtLocationPermissionOpenView().catch(logError)}
      />
      <IconButton icon={X} label="关闭" size={16} color={colors.muted} onPress={() => setIsClosed(true)} />
    </View>
  );
}

/** For a tattooist who has not signed, while their city has places left. */
export function SigningTip() {
  const user = useOwnerInfo();
  // The test is written as "not above 0" on purpose: a missing count becomes NaN, for which `<= 0`
  // would be false and the strip would show. With a count of "3" it shows, and with 0 or no count
  // it does not.
  if (!isTattoo(user) || user.bao || !(Number(user.signTattooRemain) > 0)) return null;
  return (
    <View style={[commonStyles.row, styles.strip, styles.signing]}>
      <SigningPlaces count={user.signTattooRemain} tail="个签约名额！" />
      <ArrowLink text="了解签约" color={colors.accent} onPress={() => navigation.push('SignTattoo')} />
    </View>
  );
}

/**
 * Both handlers belong to the hub screen, since each of them may open a prompt that is kept in its
 * state.
 */
interface NoShopProps {
  onClickCreate: () => unknown;
  onClickJoin: () => unknown;
}

function NoShopTip({ onClickCreate, onClickJoin }: NoShopProps) {
  // The sentence is built from separate pieces in a row, so that only the two links react to a
  // press. `hitSlop` widens their small touch area.
  const link = (text: string, onPress: () => unknown) => (
    <Touchable hitSlop={8} onPress={onPress}>
      <Text style={promptStyles.link}>{text}</Text>
    </Touchable>
  );
  return (
    <View style={promptStyles.card}>
      <Text style={promptStyles.words}>您还未加入任何店铺，无法定位您的工作地点</Text>
      <View style={commonStyles.row}>
        <Text style={promptStyles.words}>请</Text>
        {link('创建店铺', onClickCreate)}
        <Text style={promptStyles.words}>{' 或 '}</Text>
        {link('加入店铺', onClickJoin)}
      </View>
    </View>
  );
}

/** The list's first row: what keeps a tattooist out of it. */
export function OwnStandingTips(noShop: NoShopProps) {
  const user = useOwnerInfo();
  // The list keeps its first row for other users too. It is just empty, and the entries still
  // start at index 1.
  if (!isTattoo(user)) return null;
  // Only the look of a link. The press is handled by the card of `NotRankedTip` around it.
  const link = (
    <>
      <Text style={promptStyles.link}>实名认证</Text>
      <Arrow size={14} color={colors.accent} />
    </>
  );
  // The two conditions are independent. A tattooist with neither a shop nor approval sees both
  // cards, and one with both sees an empty view.
  return (
    <View>
      {!hasShop(user) && <NoShopTip {...noShop} />}
      {!user.v && <NotRankedTip link={link} />}
    </View>
  );
}

interface AlertProps {
  visible: boolean;
  title: string;
  onConfirm: () => unknown;
}

/**
 * The back key does the same as the button, so there is one way out. The alert keeps no state, and
 * `onConfirm` must make the owner set `visible` to false.
 */
export function OneButtonAlert({ visible, title, onConfirm }: AlertProps) {
  return (
    <DialogFrame visible={visible} style={styles.alert} onBackKey={onConfirm}>
      <Text style={styles.alertTitle}>{title}</Text>
      <DialogButtons single confirmStyle={styles.alertButton} onConfirm={onConfirm} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  strip: { marginBottom: 6, marginHorizontal: pageMargin2, paddingHorizontal: 10, borderRadius: 8 },
  location: { height: 56, gap: 6, backgroundColor: colors.ground },
  locationTitle: { fontSize: 14, fontWeight: '600', color: colors.ink },
  locationLine: { marginTop: 2, fontSize: 11, color: colors.muted },
  signing: { height: 36, justifyContent: 'space-between', backgroundColor: colors.accentPale },
  alert: { width: 230 },
  alertTitle: {
    marginVertical: 22,
    marginHorizontal: 8,
    fontSize: 14,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  alertButton: { fontSize: 15, color: colors.accent },
});
