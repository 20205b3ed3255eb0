/*
 * Lets the user mark any number of goals, including none. Local state holds bare ids, taken from
 * the stored objects at the start and wrapped into objects again on confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggled } from '@/app/lists';
import { GoalPicture, type Goal } from '@/assets/guide/GoalPicture';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { THIRD_WIDTH, thirdsGrid } from '../../components/FormPage';
import { CheckMark, ChoiceCard } from '../../profile/choices';
import { guideStore } from '../guideStore';
import { GuidePage, type PageProps } from './GuidePage';

/**
 * The ids are what gets stored, so they must keep their meaning for answers already given. Titles
 * and pictures are looked up here and can change freely.
 */
const GOALS: { id: number; title: string; picture: Goal }[] = [
  { id: 1, title: '找纹身图案', picture: 'designs' },
  { id: 2, title: '找纹身师', picture: 'artist' },
  { id: 3, title: '学纹身知识', picture: 'knowledge' },
  { id: 4, title: '咨询答疑', picture: 'advice' },
  { id: 5, title: '结识同好', picture: 'friends' },
  { id: 6, title: '秀我的纹身', picture: 'showOff' },
];

export function GuideGoals({ type, nextAction }: PageProps<'huode'>) {
  // With goals 2 and 5 stored, this starts as [2, 5], and confirming passes on [{ id: 2 }, { id: 5
  // }]. An empty list leaves the button grey, yet isOptional still lets it through as an empty
  // answer.
  const [ids, setIds] = useState(() => guideStore.data.huode.map(({ id }) => id));
  return (
    <GuidePage
      isOptional
      title={['你想通过Quorlin', '获得什么？']}
      isValid={ids.length > 0}
      onNext={() => nextAction({ type, data: ids.map((id) => ({ id })) })}
    >
      <View style={thirdsGrid}>
        {GOALS.map(({ id, title, picture }) => (
          <ChoiceCard
            key={id}
            selected={ids.includes(id)}
            style={styles.tile}
            onPress={() => setIds((held) => toggled(held, id))}
          >
            <GoalPicture goal={picture} />
            <Text style={styles.title}>{title}</Text>
            <CheckMark checked={ids.includes(id)} />
          </ChoiceCard>
        ))}
      </View>
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  tile: { width: THIRD_WIDTH, alignItems: 'center', gap: 10, paddingVertical: 16 },
  title: { fontSize: 13, fontWeight: '600', color: colors.ink },
});
