import { EventBus, type EventName } from '@/app/eventBus';

// Every open detail screen hears `collect` and `delete`, whose payloads name no post.
// The bus calls its handlers at once, so the sender can say on the side whom an event is about.

let currentSubject: unknown;

export function fireAbout<Name extends EventName>(
  subject: unknown,
  ...event: Parameters<typeof EventBus.fire<Name>>
) {
  const outerSubject = currentSubject;
  currentSubject = subject;
  try {
    EventBus.fire<Name>(...event);
  } finally {
    currentSubject = outerSubject;
  }
}

/** For a handler to ask before its first `await`. The host names no subject, so its events concern everybody. */
export const concerns = (subject: unknown) => currentSubject === undefined || currentSubject === subject;

/** Like `concerns`, but false for an event that names no subject. */
export const isAbout = (subject: object | null) => currentSubject === subject;
