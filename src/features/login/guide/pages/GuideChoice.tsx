/*
 * Asks a question with exactly one answer out of a few cards. The page starts from the answer in
 * the guide store, keeps the chosen card in local state and passes it to nextAction on
 * confirmation. It never writes to the store itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashPicture, type Motif } from '@/assets/guide/Flash';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { CheckMark, ChoiceCard } from '../../profile/choices';
import { isFilled, type GuideOption } from '../guideInfo';
import { guideStore } from '../guideStore';
import { GuidePage, type PageProps } from './GuidePage';

type Question = { title: string; options: (GuideOption & { icon: Motif })[] };

/**
 * The ids are what a stored answer is matched by, so renumbering them would mark another card when
 * a guide resumes. Both questions count from 1 without clashing, because each answer is kept under
 * its own type.
 */
const QUESTIONS: Record<'duo1' | 'duo2', Question> = {
  duo1: {
    title: '你对纹身了解多少？',
    options: [
      { id: 1, title: '我是新手', subTitle: '有很多东西不了解', icon: 'moon' },
      { id: 2, title: '有过几次', subTitle: '有过几次纹身经历', icon: 'swallow' },
      { id: 3, title: '资深纹身爱好者', subTitle: '经常纹身是我的生活方式', icon: 'rose' },
    ],
  },
  duo2: {
    title: '你想纹身的原因是什么？',
    options: [
      { id: 1, title: '想记录一个故事', icon: 'mountain' },
      { id: 2, title: '想更酷更个性', icon: 'wave' },
      { id: 3, title: '想把喜欢的图案纹在身上', icon: 'butterfly' },
      { id: 4, title: '周边朋友有纹身', icon: 'heart' },
    ],
  },
};

export function GuideChoice({ type, nextAction }: PageProps<keyof typeof QUESTIONS>) {
  // Holds the whole option, so title and icon go along to nextAction with the id. Cards are
  // compared by id and not by object, since an answer read back from storage is a different object
  // from the one in the list.
  const [chosen, setChosen] = useState(guideStore.data[type]);
  const { title, options } = QUESTIONS[type];
  return (
    <GuidePage title={title} isValid={isFilled(chosen)} onNext={() => nextAction({ type, data: chosen })}>
      {options.map((option) => (
        <ChoiceCard
          key={option.id}
          selected={option.id === chosen.id}
          style={styles.card}
          onPress={() => setChosen(option)}
        >
          <FlashPicture motif={option.icon} size={option.subTitle ? 60 : 46} />
          <View style={commonStyles.fill}>
            <Text style={styles.title}>{option.title}</Text>
            {option.subTitle ? <Text style={styles.subTitle}>{option.subTitle}</Text> : null}
          </View>
          <CheckMark checked={option.id === chosen.id} />
        </ChoiceCard>
      ))}
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 14, padding: 16 },
  title: { fontSize: 16, fontWeight: '600', color: colors.ink },
  subTitle: { marginTop: 6, fontSize: 13, color: colors.muted },
});
