import { StyleSheet } from 'react-native';
import { PillButton, WhiteScreen } from '@/components/uiKit';

export class ShopWorksIssueScreen extends WhiteScreen<'ShopWorksIssue'> {
  override getHeaderProps() {
    return { title: '作品发布', back: true };
  }

  override renderBody() {
    return <PillButton quiet text="Learn More" height={40} style={styles.button} />;
  }
}

const styles = StyleSheet.create({
  button: { margin: 24 },
});
