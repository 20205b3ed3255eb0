type Cancel = () => void;

/** Holds a component's timers and subscriptions, and ends them with it. Each method answers a way to end one early. */
export class Lifetime {
  private cleanups = new Set<Cancel>();
  private ended = false;

  get isOver() {
    return this.ended;
  }

  /** Runs `cleanup` at the end; at once when the end has already come, as it may have after an `await`. */
  add(cleanup: Cancel): Cancel {
    const cancel = () => {
      if (this.cleanups.delete(cancel)) cleanup();
    };
    this.cleanups.add(cancel);
    if (this.ended) cancel();
    return cancel;
  }

  after(ms: number, action: () => unknown): Cancel {
    const timer = setTimeout(() => {
      cancel();
      action();
    }, ms);
    const cancel = this.add(() => clearTimeout(timer));
    return cancel;
  }

  /** Resolves after `ms`, or as soon as the end comes. */
  wait(ms: number): Promise<void> {
    return new Promise((resolve) => void this.after(ms, this.add(resolve)));
  }

  every(ms: number, action: () => unknown): Cancel {
    const timer = setInterval(action, ms);
    return this.add(() => clearInterval(timer));
  }

  /** React may mount a component again after unmounting it, as fast refresh does. */
  begin() {
    this.ended = false;
  }

  end() {
    this.ended = true;
    for (const cancel of this.cleanups) cancel();
  }
}
