import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { PublishButton } from '@/assets/brand/PublishButton';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Touchable } from '@/components/uiKit';
import type { ManuscriptHomeParams } from '../types';

/** The host sends this text when it shows the screen above its own tab bar. */
export const isAboveHostTabs = ({ back }: ManuscriptHomeParams) => back === 'false';

export const HostTabsStrip = (params: ManuscriptHomeParams) =>
  isAboveHostTabs(params) ? <View style={styles.strip} /> : null;

export function HomeHeader({ title, back }: { title: string; back: boolean }) {
  return (
    <CommonWithoutBottomLineNavBar
      back={back}
      title={title}
      rightLabel="搜索"
      renderRightView={() => <Search size={19} color={colors.ink} />}
      rightEvent={() => navigation.push('MSSearch')}
    />
  );
}

export function IssueButton({
  size,
  bottom,
  onPress,
}: {
  size: number;
  bottom: number;
  onPress: () => unknown;
}) {
  return (
    <Touchable accessibilityLabel="发布手稿" style={[styles.issue, { bottom }]} onPress={onPress}>
      <PublishButton size={size} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { height: 44 },
  issue: { position: 'absolute', right: 8 },
});
