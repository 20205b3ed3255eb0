/*
 * Shows a strip with a picture, a three-part warning and two buttons when renewalWarning returns
 * something for this shop and the current user. Otherwise it renders nothing. One button leads to
 * the CompanyApproveExplain screen, and the other hides the strip through local state.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Company } from '@/app/records/company';
import { useOwnerInfo } from '@/app/store/useAppState';
import { RenewalPicture } from '@/assets/company/RenewalPicture';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { IconButton, PillButton, Text } from '@/components/uiKit';
import { renewalWarning } from '../shopRules';

/** Tells those who run the shop that its certification is ending. Once closed, it stays so across reloads. */
export function RenewalNotice({ shop }: { shop: Company }) {
  // This lives in the mounted component, so a new `shop` prop does not bring a closed notice back,
  // while mounting the component again does.
  const [showCheckView, setShowCheckView] = useState(true);
  // The hook has to run before the early return below, since React needs the same hooks on every
  // render.
  const warning = renewalWarning(shop, useOwnerInfo());
  if (!warning || !showCheckView) return null;

  return (
    <View style={[commonStyles.row, styles.notice]}>
      <RenewalPicture size={38} />
      <Text style={styles.text}>
        {warning.lead}
        <Text style={styles.stressed}>{warning.stressed}</Text>
        {warning.tail}
      </Text>
      <PillButton text="去年审" onPress={() => navigation.push('CompanyApproveExplain')} />
      <IconButton
        icon={X}
        label="关闭提醒"
        size={13}
        color={colors.muted}
        style={styles.close}
        onPress={() => setShowCheckView(false)}
      />
    </View>
  );
}

/**
 * The right padding of 22 equals the width of the absolutely placed close button, so the text and
 * pill stay clear of it.
 */
const styles = StyleSheet.create({
  notice: {
    gap: 8,
    marginHorizontal: pageMargin2,
    padding: 12,
    paddingRight: 22,
    borderRadius: 8,
    backgroundColor: colors.accentPale,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 19 },
  stressed: { fontWeight: '600', color: colors.red },
  close: { position: 'absolute', top: 0, right: 0, width: 22, height: 22 },
});
