import { SettingRow } from '@/components/forms/SettingRow';
import { Switch } from '@/components/uiKit';

interface Props {
  title: string;
  description: string;
  isOn: boolean;
  onChange: (isOn: boolean) => unknown;
}

export function ReminderRow({ title, description, isOn, onChange }: Props) {
  return (
    <SettingRow title={title} description={description}>
      <Switch label={title} value={isOn} onChange={onChange} />
    </SettingRow>
  );
}
