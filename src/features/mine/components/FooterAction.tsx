import { StyleSheet } from 'react-native';
import { NavBar } from '@/components/uiKit';
import { WideButton } from '@/features/pictures/components/WideButton';

interface Props {
  text: string;
  onPress: () => unknown;
}

/** A screen's main button, clear of the home indicator. */
export const FooterAction = (props: Props) => <WideButton {...props} style={styles.button} />;

const styles = StyleSheet.create({
  button: { marginTop: 10, marginBottom: 14 + NavBar.IphoneXTH },
});
