/*
 * Lays a white cover with a picture and one button over its parent, for a page that has to wait
 * for the user. The login prompt is the same cover with a button that leads to login.
 */
import { StyleSheet, View } from 'react-native';
import { toLogin } from '@/app/loginGate';
import type { EmptyKind } from '@/assets/empty/EmptyPicture';
import { colors } from '@/components/styles';
import { EmptyState, PillButton } from '@/components/uiKit';

type Props = { picture: EmptyKind; action: string; onPress: () => unknown };

/** Covers a page that cannot be shown until the user has done something. */
export function Invitation({ picture, action, onPress }: Props) {
  // The cover is positioned absolutely, so its size comes from the parent and not from its
  // content.
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <EmptyState kind={picture} top={150}>
        <PillButton text={action} height={42} style={styles.button} onPress={onPress} />
      </EmptyState>
    </View>
  );
}

export function LoginPrompt() {
  return <Invitation picture="users" action="立即登录" onPress={toLogin} />;
}

const styles = StyleSheet.create({
  cover: { backgroundColor: colors.white },
  button: { width: 148, marginTop: 18 },
});
