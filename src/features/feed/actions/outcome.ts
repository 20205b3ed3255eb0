import { toast } from '@/app/toast';

export const ACTION_FAILED = '操作失败请重试！！！';

export const toastOutcome = (isOk: boolean) => toast(isOk ? '操作成功' : ACTION_FAILED);
