import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';

export const openWorksByTag = (userId: Id | undefined, tag: string | undefined) =>
  navigation.push('ProductionTypeList', { title: tag, tag, userId });
