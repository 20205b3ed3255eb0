/*
 * Shows a fixed menu for staff, with no state and no request of its own. Its first row pushes the
 * ProductionList route on top, so going back returns to this menu.
 */
import { Alert } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { SettingRow } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';

export class ManageListScreen extends Screen<'ManageList'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="删帖详情" />;
  }

  override renderBody() {
    return (
      <>
        <SettingRow title="最新作品" onPress={() => navigation.push('ProductionList')} />
        <SettingRow
          title="图片筛查"
          onPress={() => Alert.alert('', '待开发！！！', [{ text: '确定' }], { cancelable: true })}
        />
      </>
    );
  }
}
