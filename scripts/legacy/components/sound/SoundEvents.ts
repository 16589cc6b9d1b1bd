/** Events about sounds and music, on the stage's `globalEvents`. */
export const SoundEvents = {
  /** Name of the clip. */
  STOP_SOUND: 'stopSound',
  STOP_ALL_SOUND: 'stopAllSound',
  /** Name of the clip. */
  PLAY_MUSIC: 'playMusic',
  STOP_MUSIC: 'stopMusic',
  /** Volume from 0 to 1 that the music fades to. */
  SOFT_FADE_MUSIC: 'softFadeMusic',
  /** Whether to mute, by default the opposite of now; true to leave the saved setting unchanged. */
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
