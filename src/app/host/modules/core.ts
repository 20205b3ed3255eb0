export interface NavigatorModule {
  /** Only iOS receives `animated`. */
  push(name: string, params?: object, animated?: boolean): void;
  jsonPush(name: string, paramsJson: string): void;
  reset(name: string): void;
  getBack(animated: boolean): void;
  /** -1 returns to the first screen of the stack. Only iOS receives `animated`. */
  getBackTime(count: number, animated?: boolean): void;
  stroll(): void;
  finishEditProduct(productJson: string): void;
  finishAddProductSucceed(choice: string): void;
  /** A record on iOS, JSON text on Android. */
  finishAddFeed(result: object | string): void;
}

export interface StateModule {
  update(actionJson: string): Promise<void>;
  /** The whole state as JSON text. */
  sync(): Promise<string>;
  /** The handler is called once, at the next change. */
  setNotifyHandler(handler: () => void): void;
}

export interface EventBusModule {
  /** The callback is called once, for the next event. */
  setFireCallback(callback: (name: string, payload?: unknown) => void): void;
}

/** iOS only. */
export interface ToastModule {
  show(text: string, succeeded: boolean): void;
}
