export type { AudioOutput, HowToPlay, Voice } from './AudioOutput';
export { audio } from './audio';
export { WebAudioOutput } from './WebAudioOutput';
