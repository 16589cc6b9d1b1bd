/** Events by which the game asks for sound, on the stage's `globalEvents`. They need no listener. */
export const SoundEvents = {
  /** Name of the clip. */
  STOP_SOUND: 'stopSound',
  STOP_ALL_SOUND: 'stopAllSound',
  /** Name of the clip. */
  PLAY_MUSIC: 'playMusic',
  STOP_MUSIC: 'stopMusic',
  /** Volume from 0 to 1, to which the music moves. */
  SOFT_FADE_MUSIC: 'softFadeMusic',
  /** Whether to mute, or nothing to toggle; then true, to leave the player's stored choice as it is. */
  TOGGLE_SOUND: 'toggleSound',
  TOGGLE_MUSIC: 'toggleMusic',
  /** Sounds or music have been muted or unmuted. */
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
