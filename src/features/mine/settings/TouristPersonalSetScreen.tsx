/*
 * Shows the privacy and app rows to a visitor without an account, each in a group of its own.
 */
import { ScrollView } from 'react-native';
import { SettingGroup } from '@/components/forms/SettingRow';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { appRows, privacyRows } from './sharedRows';

/** The settings that need no account. */
export class TouristPersonalSetScreen extends Screen<'TouristPersonalSet'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="个人设置" />;
  }

  override renderBody() {
    // The groups take over the rows' keys, so keys must be distinct across both lists.
    return (
      <ScrollView>
        {[...privacyRows('TouristFeatureSetting'), ...appRows()].map((row) => (
          <SettingGroup key={row.key}>{row}</SettingGroup>
        ))}
      </ScrollView>
    );
  }
}
