/** Things that a real host does only some time after it is asked. */
export class Delayed {
  private readonly waiting = new Map<ReturnType<typeof setTimeout>, () => void>();

  constructor(private readonly ms: number) {}

  get isWaiting() {
    return this.waiting.size > 0;
  }

  add(action: () => void) {
    const timer = setTimeout(() => {
      this.waiting.delete(timer);
      action();
    }, this.ms);
    this.waiting.set(timer, action);
  }

  /** Does them all now. */
  finish() {
    for (const [timer, action] of this.waiting) {
      clearTimeout(timer);
      this.waiting.delete(timer);
      action();
    }
  }
}
