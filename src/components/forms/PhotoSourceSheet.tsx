import { PureComponent } from 'react';
import { ActionSheet } from '../dialogs/ActionSheet';

type Props = { onClickCamera: () => unknown; onClickPhoto: () => unknown };

type State = { visible: boolean };

/** Asks whether a picture comes from the camera or the album. Opened through a reference, with `toggle`. */
export class PhotoSourceSheet extends PureComponent<Props, State> {
  override state: State = { visible: false };

  toggle() {
    this.setState(({ visible }) => ({ visible: !visible }));
  }

  override render() {
    const { onClickCamera, onClickPhoto } = this.props;
    return (
      <ActionSheet
        visible={this.state.visible}
        actions={[
          { text: '拍照', onPress: () => this.close(onClickCamera) },
          { text: '相册', onPress: () => this.close(onClickPhoto) },
        ]}
        onBackdropPress={undefined}
        onCancel={() => this.close()}
      />
    );
  }

  private close(then?: () => unknown) {
    this.setState({ visible: false });
    then?.();
  }
}
