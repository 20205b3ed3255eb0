import { StyleSheet } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';

/** A topic's question over a thin line. */
export function QuestionTitle({ title }: { title?: string }) {
  return (
    <>
      <Text style={styles.title}>{`【话题】${title ?? ''}`}</Text>
      <Divider inset={pageMargin2} color="#eaeaea" />
    </>
  );
}

const styles = StyleSheet.create({
  title: { margin: pageMargin2, fontSize: 18, lineHeight: 28, fontWeight: 'bold', color: colors.ink },
});
