/*
 * Builds two groups of setting rows, one on the user's data and one on the app, as arrays of keyed
 * elements for a screen to place in its list. Both are functions, so a call makes fresh elements.
 * The cache row is a component of its own because it holds state; the other rows have none and
 * just navigate or call the host.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { getVersion } from '@/app/deviceInfo';
import { Logout } from '@/app/host/Logout';
import { MATION_GATHERING_PROTOCOL, THIRD_SHARE_PROTOCOL } from '@/app/links';
import { logError } from '@/app/log';
import { navigation } from '@/app/navigation/navigation';
import { SettingRow } from '@/components/forms/SettingRow';
import { colors } from '@/components/styles';

/**
 * The title doubles as the React key, so two pages with one title in the same array would clash.
 */
const pageRow = (title: string, uri: string) => (
  <SettingRow key={title} title={title} onPress={() => navigation.push('WebView', { uri, title })} />
);

function ClearCacheRow() {
  const [cacheSize, setCacheSize] = useState('');
  const [isClearing, setIsClearing] = useState(false);

  useEffect(() => {
    // If the size can't be read, the error is logged and the row keeps its empty value.
    Logout.getCashSize().then(setCacheSize, logError);
  }, []);

  async function clear() {
    // The old size goes at once and isn't read again after clearing, so the value stays blank
    // until the row is mounted anew.
    setCacheSize('');
    setIsClearing(true);
    // The catch turns a failure into a log entry, so the next line still runs and the spinner goes
    // away.
    await Logout.clearCache().catch(logError);
    setIsClearing(false);
  }

  return (
    <SettingRow title="清理缓存" value={cacheSize} onPress={clear}>
      {isClearing && <ActivityIndicator accessibilityLabel="正在清理" color={colors.muted} />}
    </SettingRow>
  );
}

/** The rows on the user's data, for tourists too. */
export const privacyRows = (personalisation: 'FeatureSetting' | 'TouristFeatureSetting') => [
  <SettingRow key="privacy" title="隐私设置" onPress={() => navigation.push('PrivacySetting')} />,
  pageRow('个人信息收集清单', MATION_GATHERING_PROTOCOL),
  pageRow('第三方信息共享清单', THIRD_SHARE_PROTOCOL),
  <SettingRow key="personalisation" title="个性化选项" onPress={() => navigation.push(personalisation)} />,
];

/** The rows on the app itself. */
export const appRows = () => [
  <SettingRow key="about" title="关于我们" onPress={() => Logout.push('aboutUs')} />,
  <ClearCacheRow key="cache" />,
  <SettingRow key="upgrade" title="检查升级" value={`V ${getVersion()}`} onPress={Logout.upgrade} />,
];
