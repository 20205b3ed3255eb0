export interface PayModule {
  /** Answers "1" when paid, "0" when cancelled and anything else when the payment failed. */
  toPayClient(chargeJson: string): Promise<string>;
}
