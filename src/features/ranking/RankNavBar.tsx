import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { pageMargin } from '@/components/styles';
import { ArrowLink, CommonWithoutBottomLineNavBar } from '@/components/uiKit';

export function BarLink({ text, onPress }: { text: string; onPress: () => unknown }) {
  return <ArrowLink text={text} fontSize={13} style={styles.link} onPress={onPress} />;
}

/** A ranking's header, with the way to the explanations. */
export const RankNavBar = memo(function RankNavBar({ title }: { title: string }) {
  return (
    <CommonWithoutBottomLineNavBar
      back
      title={title}
      renderRightView={() => <BarLink text="排行说明" onPress={() => navigation.push('RankExplainNew')} />}
    />
  );
});

const styles = StyleSheet.create({
  link: { height: 44, paddingHorizontal: pageMargin },
});
