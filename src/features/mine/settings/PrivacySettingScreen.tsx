/*
 * The page lists four device permissions with their purpose. Pressing a row calls the host's
 * startAppSettingDetail, the same for each, as the page itself changes nothing.
 */
import { ModelUtils } from '@/app/host/ModelUtils';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { Screen } from '@/components/uiKit';
import { GreyHeader } from './GreyHeader';

const PERMISSIONS = [
  { title: '允许Quorlin访问你的相机信息', description: '用于拍摄图片、视频' },
  { title: '允许Quorlin访问你的相册信息', description: '用于上传保存图片或者视频' },
  { title: '允许Quorlin访问你的麦克风信息', description: '用于发送语音消息' },
  { title: '允许Quorlin访问你的地理位置', description: '用于查询同城纹身师和纹身店' },
];

/** Says what each device permission is for. They are changed in the system's settings. */
export class PrivacySettingScreen extends Screen<'PrivacySetting'> {
  override renderHeader() {
    return <GreyHeader title="隐私设置" />;
  }

  override renderBody() {
    // The title is also the React key, so two permissions must not share one. The spread hands
    // title and description to the row.
    return PERMISSIONS.map((permission) => (
      <SettingGroup key={permission.title}>
        <SettingRow {...permission} onPress={() => ModelUtils.startAppSettingDetail()} />
      </SettingGroup>
    ));
  }
}
