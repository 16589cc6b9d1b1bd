/** Events that only actions send, on the stage's `globalEvents`. */
export const ActionEvents = {
  /** The animation of given rewards is over, and the interface is as it was before. */
  REWARDS_GIVEN: 'giveRewardAnimationEnd',
  /** The player has received the reward for a level of a timed event: `{ eventName }`. Nothing listens. */
  EVENT_LEVEL_PAID: 'action:eventLevelUpReceived',
  /** Different music has begun. */
  MUSIC_CHANGED: 'BGM:set',
  /** A scene is about to be loaded without a curtain: `{ scene }`. Nothing listens. */
  LOAD_SCENE: 'loadScene',
} as const;
