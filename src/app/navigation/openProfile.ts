/*
 * Opens a user's page with the id as text, if given.
 */
import type { Id } from '../records/common';
import { navigation } from './navigation';

export function openProfile(userId: Id | undefined) {
  if (userId !== undefined) navigation.push('User', { userId: String(userId) });
}
