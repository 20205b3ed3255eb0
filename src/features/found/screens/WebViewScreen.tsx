import { StyleSheet } from 'react-native';
import { ScreenBase } from '@/components/screens/ScreenBase';
import { layers } from '@/components/styles';
import { CommonNavBar, EventBus, Root } from '@/components/uiKit';
import { WebView } from '@/platform/WebView';

interface State {
  /** The header's title. */
  status?: string;
}

/** One web page under a header. Back closes the screen, however many links the user has followed. */
export class WebViewScreen extends ScreenBase<'WebView', State> {
  override getInitState(): State {
    return { status: this.navigationParams.title };
  }

  override onUnmount() {
    EventBus.fire('WebViewBack');
  }

  override render() {
    return (
      <Root white>
        <CommonNavBar back title={this.state.status} style={styles.header} />
        <WebView uri={this.navigationParams.uri} onTitle={this._takePageTitle} />
      </Root>
    );
  }

  private readonly _takePageTitle = (status: string) => {
    const { title, uri } = this.navigationParams;
    // A page without a title of its own reports its address.
    if (!title && status !== uri) this.setState({ status });
  };
}

const styles = StyleSheet.create({
  header: { zIndex: layers.floatingBar },
});
