import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { Text } from '@/components/uiKit';
import { NoticeCard } from './NoticeCard';

export class HintCompanySignDialog extends Component<object, { visible: boolean }> {
  override state = { visible: false };

  readonly toggle = () => this.setState(({ visible }) => ({ visible: !visible }));

  override render() {
    return (
      <NoticeCard
        visible={this.state.visible}
        title="友情提示"
        button="去签约"
        onPress={this._toSign}
        onClose={this.toggle}
      >
        <Text style={styles.text}>只有签约店铺的纹身师才能查看同省咨询</Text>
      </NoticeCard>
    );
  }

  private readonly _toSign = () => {
    this.toggle();
    navigation.push('Sign');
  };
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center' },
});
