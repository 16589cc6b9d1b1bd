export { type AudioOutput, type HowToPlay, MAX_EFFECT_DELAY, type Voice } from './AudioOutput';
export { audio } from './audio';
export { WebAudioOutput } from './WebAudioOutput';
