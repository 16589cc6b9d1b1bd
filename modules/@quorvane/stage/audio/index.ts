export { type AudioOutput, type HowToPlay, LATEST_EFFECT, type Voice } from './AudioOutput';
export { audio } from './audio';
export { WebAudioOutput } from './WebAudioOutput';
