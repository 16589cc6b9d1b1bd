/** Kinds of the messages that players exchange. */
export const MESSAGES = {
  /** Brings a present of energy. */
  SEND_ENERGY: 'sendEnergy',
  /** Asks for such a present. */
  REQUEST_ENERGY: 'requestEnergy',
  /** Tells the giver that the present was taken. Never shown, but its limit decides how many can be taken. */
  RECEIVE_ENERGY: 'receiveEnergy',
  /** Brings the reward for having invited the sender. */
  SEND_INVITE_REWARD: 'sendInviteReward',
} as const;

export type MessageType = (typeof MESSAGES)[keyof typeof MESSAGES];

/** Types that the game sends for the player. The backend limits how many, and to whom. */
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
