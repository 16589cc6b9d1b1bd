/** Kinds of request that the reward manager answers. */
export const Rewards = {
  RoomTask: 'RoomTask',
  BoardGameCell: 'BoardGameCell',
  /** The request brings its own list of rewards. */
  Raw: 'Raw',
} as const;
