import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { UserInfo } from '@/app/records/user';
import { OwnerCard } from '@/components/cards/OwnerCard';
import { ContentDialog } from '@/components/dialogs/ContentDialog';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  /** The shop's business approval. */
  companyV?: number;
  /** The shop's owner. */
  userInfo?: UserInfo;
  onCancel: () => unknown;
  /** Also called by the owner's card, before it opens the profile. */
  onConfirm: () => unknown;
}

/** Tells a member that the shop lacks its approval, and who can see to that. */
export function CompanyApproveTipDialog({ companyV = 0, userInfo, ...dialog }: Props) {
  function openOwner() {
    dialog.onConfirm();
    openProfile(userInfo?.userId);
  }

  const contentView = (
    <View style={styles.content}>
      <Text style={styles.message}>
        您所在店铺<Text style={styles.red}>{companyV === 0 ? '还未认证' : '还未年审'}</Text>
        {'\n请联系您所在店铺主理人'}
      </Text>
      <OwnerCard owner={userInfo} onPress={openOwner} />
    </View>
  );
  return <ContentDialog {...dialog} containerStyle={styles.box} contentView={contentView} />;
}

const styles = StyleSheet.create({
  box: { width: 287 },
  content: { alignItems: 'center', gap: 16, paddingVertical: 22 },
  message: { fontSize: 16, lineHeight: 26, color: colors.ink, textAlign: 'center' },
  red: { color: colors.red },
});
