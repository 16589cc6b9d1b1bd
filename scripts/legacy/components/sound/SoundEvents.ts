/** How every part of the game asks for sound, on the stage's `globalEvents`. Nobody has to be there to answer. */
export const SoundEvents = {
  /** Name of the clip. */
  STOP_SOUND: 'stopSound',
  STOP_ALL_SOUND: 'stopAllSound',
  /** Name of the clip. */
  PLAY_MUSIC: 'playMusic',
  STOP_MUSIC: 'stopMusic',
  /** Volume from 0 to 1, to which the music moves. */
  SOFT_FADE_MUSIC: 'softFadeMusic',
  /** Whether to mute, or nothing to change over; true leaves the player's own choice as it is stored. */
  TOGGLE_SOUND: 'toggleSound',
  TOGGLE_MUSIC: 'toggleMusic',
  /** Sounds or music have been muted or let through. */
  SETTINGS_CHANGED: 'soundsSettingsChange',
  /** The next touch counts as the first one again. */
  RECEIVE_GESTURE: 'receiveUserGesture',
  GESTURE_RECEIVED: 'userGestureReceived',
} as const;

declare module '@quorvane/stage' {
  interface Globals {
    /** The player has touched the game, so the browser lets sound through. */
    isUserGestureReceived?: boolean;
  }
}
