import { navigation } from '@/app/navigation/navigation';
import type { AssistantTask } from '@/app/records/user';

export const TaskType = { nameApproval: 1, profile: 2, hygieneExam: 3, joinShop: 4 } as const;

export const isFinished = ({ status }: AssistantTask) => status === 1;

export const isOpen = ({ status }: AssistantTask) => status === 0;

/** The title of the real-name dialog for a tattooist who wants to create a shop. */
export const APPROVE_FOR_SHOP = '为保证交易安全\n通过实名认证才可创建店铺';

/** Leads to the place where a task is done. */
export function goToTask(type: number | undefined, joinShop: () => unknown) {
  if (type === TaskType.nameApproval) navigation.push('NameApprove');
  else if (type === TaskType.profile) navigation.push('UserSettingRN');
  else if (type === TaskType.hygieneExam) navigation.push('healthExamination');
  else if (type === TaskType.joinShop) joinShop();
}
