import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { toastError } from '@/app/toast';
import { useBusEventOnTop } from '@/components/hooks';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { EventBus, PillButton, Text } from '@/components/uiKit';
import { Red } from '../components/emphasis';
import { TickRow } from '../components/TickRow';
import type { WorkVoteDetail } from '../types';
import { FoldedIllustration, GroupTitle } from './Illustration';
import { StepCard } from './StepCard';
import { stepCards } from './stepCards';

interface Props {
  data: WorkVoteDetail;
  /** Asks the page for its entry-number tip, whose closing opens the step. */
  showAlert: () => unknown;
}

const saySubmitted = () => toastError('作品已提交，可点击底部“预览”查看效果');

export function WorkVoteUploadPanel({ data, showAlert }: Props) {
  const { workVoteFeedId: _id, workCommit, type } = data;
  const [agreed, setAgreed] = useState(false);
  const tappedStep = useRef(0);
  const cards = stepCards(data);

  useBusEventOnTop('alertUpdate', () => {
    const card = cards.find(({ index }) => index === tappedStep.current);
    if (workCommit) return saySubmitted();
    if (!card) return;
    const { route, index, title, isSaved } = card;
    navigation.push(route, { index, title, _id, isUpload: isSaved, workCommit, type });
  });

  function choose(index: number) {
    tappedStep.current = index;
    showAlert();
  }

  function submit() {
    if (workCommit) saySubmitted();
    else if (agreed && data.workAfter) EventBus.fire('submitWorkVoteDialog');
  }

  return (
    <View style={styles.panel}>
      <GroupTitle title={data.title} />
      <FoldedIllustration items={data.illustration} />
      {cards.map((card) => (
        <StepCard key={card.index} card={card} onPress={() => choose(card.index)} />
      ))}
      <TickRow ticked={agreed || !!workCommit} onPress={workCommit ? saySubmitted : () => setAgreed(!agreed)}>
        请确认所有照片/视频均包含<Red>比赛编号</Red>
        {'，提交后不支持修改。缺少比赛编号的作品 将被'}
        <Text style={styles.warning}>取消比赛资格</Text>
      </TickRow>
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton
          outlined
          text="效果预览"
          height={44}
          color={colors.ink}
          style={commonStyles.fill}
          onPress={() => navigation.push('WorkVoteLook', { _id })}
        />
        <PillButton
          text={workCommit ? '已提交' : '提交评选'}
          height={44}
          color={agreed && !workCommit ? colors.accent : colors.faint}
          style={commonStyles.fill}
          onPress={submit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: pageMargin2 },
  warning: { fontWeight: '600', color: colors.ink },
  buttons: { gap: 12, marginTop: 6 },
});
