/** A browser tells nothing of its keyboard. */
export const addClosedKeyboardListener = (_onClosed: () => unknown) => () => {};
