/** For `InterfaceEvents.PLAY_SOUND`: the sound repeats until it is stopped. */
export const IS_LOOPED = true;

/** Events about sounds and music, on the stage's `globalEvents`. */
export const SoundEvents = {
  /** Stops a sound effect, given the name of its clip. */
  STOP_SOUND: 'stopSound',
  /** Stops all effects, but not the music. Nothing sends this. */
  STOP_ALL_SOUND: 'stopAllSound',
  /** Lets the current music fade out, and then plays the music with this name. */
  PLAY_MUSIC: 'playMusic',
  /** Nothing sends this. */
  STOP_MUSIC: 'stopMusic',
  /** Fades the music to this volume, from 0 to 1. Nothing sends this. */
  SOFT_FADE_MUSIC: 'softFadeMusic',
  /**
   * These two mute or unmute. The arguments: whether to mute, by default the opposite of now; and true to
   * leave the saved setting unchanged.
   */
  TOGGLE_SOUND: 'toggleSound',
  TOGGLE_MUSIC: 'toggleMusic',
  /** Sounds or music have been muted or unmuted. */
  SETTINGS_CHANGED: 'soundsSettingsChange',
  /** New sounds and music must wait for the next touch, as at the start of the game. Nothing sends this. */
  RECEIVE_GESTURE: 'receiveUserGesture',
  /** The player has touched the silent game, so the sounds that waited for it can begin. */
  GESTURE_RECEIVED: 'userGestureReceived',
} as const;

declare module '@quorvane/stage' {
  interface Globals {
    /** The player has touched the game, so the browser lets sound through. */
    isUserGestureReceived?: boolean;
  }
}
