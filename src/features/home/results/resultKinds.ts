/** The `type` of the search-more screen. */
export const ResultKind = {
  works: 1,
  sets: 2,
  articles: 3,
  users: 4,
  shops: 5,
  feeds: 6,
  manuscripts: 7,
} as const;
