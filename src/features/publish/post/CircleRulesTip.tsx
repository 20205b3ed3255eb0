import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAndroidOrIosVersion } from '@/app/deviceInfo';
import { storage } from '@/app/storage/storage';
import { colors, pageMargin2 } from '@/components/styles';
import { IconButton, Text } from '@/components/uiKit';

const TIP_VERSION_KEY = 'showTipVersion';

/** True on the first opening after each install or update. */
async function getShowTip() {
  const version = await getAndroidOrIosVersion();
  if ((await storage.findValue<string>(TIP_VERSION_KEY)) === version) return false;
  void storage.saveValue(TIP_VERSION_KEY, version);
  return true;
}

/** A bubble over the top right corner of its parent. Only its close button takes taps; others reach the input beneath. */
export function CircleRulesTip() {
  const [showTip, setShowTip] = useState(false);
  useEffect(() => void getShowTip().then(setShowTip), []);

  if (!showTip) return null;
  return (
    <View style={styles.bubble}>
      <View style={styles.arrow} />
      <Text style={styles.text}>
        圈子严禁电话、微信、二维码、抽烟、裸露照等，Quorlin妹也不忍删帖，请您注意噢～
      </Text>
      <IconButton
        icon={X}
        label="关闭提示"
        size={14}
        color={colors.white}
        onPress={() => setShowTip(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: 8,
    right: pageMargin2,
    width: 214,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 6,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.slate,
    pointerEvents: 'box-none',
  },
  arrow: {
    position: 'absolute',
    top: -4,
    right: 26,
    width: 9,
    height: 9,
    backgroundColor: colors.slate,
    transform: [{ rotate: '45deg' }],
  },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.white, pointerEvents: 'none' },
});
