/** A callback that crossed the bridge: it can be called once, and the latest replaces any earlier one. */
export class OneShot<Args extends unknown[]> {
  private callback?: (...args: Args) => void;

  arm = (callback: (...args: Args) => void) => {
    this.callback = callback;
  };

  call(...args: Args) {
    const { callback } = this;
    this.callback = undefined;
    callback?.(...args);
  }
}
