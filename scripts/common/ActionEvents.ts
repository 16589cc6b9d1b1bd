/**
 * Events that only actions send, on the stage's `globalEvents`. The comments also name the arguments; their
 * types are in `eventMap.ts`.
 */
export const ActionEvents = {
  /** Given rewards have landed, and the counters shown for them are hidden again if that was wanted. */
  REWARDS_GIVEN: 'giveRewardAnimationEnd',
  /** The player has got the reward for a level of a timed event: `{ eventName }`. Nothing listens yet. */
  EVENT_LEVEL_PAID: 'action:eventLevelUpReceived',
  /** Different music has been requested for the scene. */
  MUSIC_CHANGED: 'BGM:set',
  /** A scene is about to be loaded without a curtain: `{ scene }`. Nothing listens yet. */
  LOAD_SCENE: 'loadScene',
} as const;
