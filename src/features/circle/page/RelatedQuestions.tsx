import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { InterLocution } from '@/app/records/interLocution';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, SectionHeading, Text, Touchable } from '@/components/uiKit';
import { openQuestion } from '@/features/feed/actions/open';
import { CircleIcon } from '../components/CircleIcon';
import { RELATED_HEADING_HEIGHT, RELATED_ROW_HEIGHT } from './pageLayout';

const showAll = () => passesLogin() && navigation.push('InterLocutionList');

export function RelatedQuestions({ questions }: { questions: InterLocution[] }) {
  return (
    <View style={styles.block}>
      <SectionHeading title="相关话题" style={styles.heading} onLink={showAll} />
      {questions.map(({ interLocutionId, imgUrlList, title }, index) => (
        <Touchable
          key={index}
          style={[commonStyles.row, styles.row]}
          onPress={() => openQuestion(interLocutionId)}
        >
          <CircleIcon pictures={imgUrlList} size={32} radius={4} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Arrow />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, backgroundColor: colors.white },
  heading: { height: RELATED_HEADING_HEIGHT },
  row: {
    height: RELATED_ROW_HEIGHT,
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  title: { flex: 1, fontSize: 14 },
});
