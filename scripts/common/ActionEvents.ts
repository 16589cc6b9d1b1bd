/** Events that only actions send, on the stage's `globalEvents`. */
export const ActionEvents = {
  /** Nothing flies any more, and the interface is as it was. */
  REWARDS_GIVEN: 'giveRewardAnimationEnd',
  /** { eventName } */
  EVENT_LEVEL_PAID: 'action:eventLevelUpReceived',
  /** Different music has begun. */
  MUSIC_CHANGED: 'BGM:set',
  /** { scene }: it is about to be loaded without a curtain. */
  LOAD_SCENE: 'loadScene',
} as const;
