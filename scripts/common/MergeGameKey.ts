/** The merge boards. The keys stand in saved games. */
export const MergeGameKey = {
  Main: 'main',
  NewYear: 'newYear',
} as const;

export type MergeGameKey = (typeof MergeGameKey)[keyof typeof MergeGameKey];
