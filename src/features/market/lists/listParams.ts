/** Hosts send "0" for a brand that they mean to leave out. */
export const unlessZero = (value: string | undefined) => (value === '0' ? undefined : value || undefined);
