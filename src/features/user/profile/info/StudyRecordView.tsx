import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, TextButton, Touchable } from '@/components/uiKit';
import type { CourseProps } from './ExamResultView';
import { InfoSection } from './InfoSection';

const COLLAPSED_ROWS = 2;

/** The owner's progress through the hygiene chapters. */
export function StudyRecordView({ course: { chapter = [], allow, level }, onPrompt }: CourseProps) {
  const [isExpanded, setIsExpanded] = useState(false);

  const study = (index: number) =>
    allow === 1
      ? navigation.push('Chapter', { index, canExam: level !== 1 })
      : onPrompt('approveBeforeStudy');

  return (
    <InfoSection title="纹身卫生学习记录" aside="（Quorlin纹身守则）">
      <View>
        {(isExpanded ? chapter : chapter.slice(0, COLLAPSED_ROWS)).map(({ title, status }, index) => (
          <Touchable key={index} style={[commonStyles.row, styles.row]} onPress={() => study(index)}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {status === 1 ? (
              <Text style={styles.done}>已学习</Text>
            ) : (
              <>
                <Text style={styles.open}>立即学习</Text>
                <Arrow color={colors.accent} />
              </>
            )}
          </Touchable>
        ))}
        <TextButton
          text={isExpanded ? '收起' : '展开'}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      </View>
    </InfoSection>
  );
}

const styles = StyleSheet.create({
  row: { height: 46, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  title: { flex: 1, fontSize: 14 },
  done: { fontSize: 13, color: colors.green },
  open: { fontSize: 13, color: colors.accent },
  toggle: { height: 44, fontSize: 13, color: colors.muted },
});
