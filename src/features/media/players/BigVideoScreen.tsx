import { StyleSheet } from 'react-native';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { ScreenBase } from '@/components/screens/ScreenBase';
import { Root } from '@/components/uiKit';
import { WebView } from '@/platform/WebView';

/** A video's address in a web view. The system's back navigation leaves it. */
export class BigVideoScreen extends ScreenBase<'BigVideo'> {
  override render() {
    return (
      <Root style={styles.ground}>
        <LightStatusBar />
        <WebView uri={this.navigationParams.path ?? ''} />
      </Root>
    );
  }
}

const styles = StyleSheet.create({
  ground: { backgroundColor: 'gray' },
});
