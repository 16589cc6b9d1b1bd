/** The merge boards. Saved games contain these keys. */
export const MergeGameKey = {
  Main: 'main',
  NewYear: 'newYear',
} as const;

export type MergeGameKey = (typeof MergeGameKey)[keyof typeof MergeGameKey];
