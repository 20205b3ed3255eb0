/** The numbers by which events name the square's tabs. The same-city tab has none. */
export const SquareTab = { circles: 0, hot: 1, latest: 2, following: 3 } as const;
