/** Kinds of the messages that players exchange. */
export const MESSAGES = {
  SEND_ENERGY: 'sendEnergy',
  REQUEST_ENERGY: 'requestEnergy',
  RECEIVE_ENERGY: 'receiveEnergy',
  SEND_INVITE_REWARD: 'sendInviteReward',
} as const;

export type MessageType = (typeof MESSAGES)[keyof typeof MESSAGES];

/** Types with a limit per friend. */
export const SENDABLE_MESSAGES: readonly MessageType[] = [
  MESSAGES.SEND_ENERGY,
  MESSAGES.REQUEST_ENERGY,
  MESSAGES.RECEIVE_ENERGY,
];

/** Received types that the friends window lists. */
export const DRAWABLE_MESSAGES: readonly MessageType[] = [
  MESSAGES.SEND_ENERGY,
  MESSAGES.REQUEST_ENERGY,
  MESSAGES.SEND_INVITE_REWARD,
];
