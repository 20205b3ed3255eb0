/** What the two markets add to the app's colours. */
export const marketColors = {
  price: '#f5402c',
  /** Chosen tabs and specs, and the buttons that buy. */
  action: '#ff4800',
  /** The page behind cards and rows. */
  ground: '#f7f7f7',
} as const;
