import { useImperativeHandle, useState, type Ref } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';

const TITLES = {
  studyBeforeExam: '需先完成卫生规范学习\n才能参与理论考试',
  approveBeforeExam: '为保证考试真实性\n纹身师需要先实名认证',
  approveBeforeStudy: '要进行纹身卫生知识的学习\n纹身师需要先实名认证',
  approveBeforeContact: '为保证爱好者消费安全\n只有实名认证的纹身师显示联系方式',
};

export type Prompt = keyof typeof TITLES;

/** What a reference holds. */
export interface ProfilePrompts {
  show(prompt: Prompt): void;
}

/** Tells a tattooist what must come first, and leads there. */
export function ProfilePrompts({ ref }: { ref?: Ref<ProfilePrompts> }) {
  const [prompt, setPrompt] = useState<Prompt>();
  useImperativeHandle(ref, () => ({ show: setPrompt }));
  if (!prompt) return null;

  const close = () => setPrompt(undefined);
  const dialog = { visible: true, title: TITLES[prompt], onCancel: close };
  const leadTo = (route: 'Chapter' | 'NameApprove') => () => {
    close();
    navigation.push(route);
  };

  if (prompt === 'studyBeforeExam') {
    return <ConfirmDialog {...dialog} confirmText="立即学习" onConfirm={leadTo('Chapter')} />;
  }
  if (prompt === 'approveBeforeContact') {
    return (
      <ConfirmDialog
        {...dialog}
        confirmText="立即认证"
        containerStyle={{ width: 295 }}
        onConfirm={leadTo('NameApprove')}
      />
    );
  }
  return <NameApproveDialog {...dialog} onConfirm={close} />;
}
