type Handler = () => boolean | null | undefined;

const handlers = new Set<Handler>();

/** Offers Android's back key to the screens, the newest handler first. Answers whether one of them took it. */
export function pressBackKey(): boolean {
  return [...handlers].reverse().some((handler) => handler());
}

export default {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  },

  exitApp() {},
};
