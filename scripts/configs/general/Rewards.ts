/** Kinds of request that the reward manager answers. */
export const Rewards = {
  RoomTask: 'RoomTask',
  BoardGameCell: 'BoardGameCell',
  Raw: 'Raw',
} as const;
