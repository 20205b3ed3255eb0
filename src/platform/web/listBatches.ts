import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

const BATCH_DEADLINE_MS = 50;

/** Without a deadline a list draws its next rows only when the browser is idle, which can take seconds. */
export function drawListsPromptly() {
  InteractionManager.setDeadline(BATCH_DEADLINE_MS);
}
