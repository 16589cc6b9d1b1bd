export type { AudioOutput, Voice } from './AudioOutput';
export { audio } from './audio';
export { WebAudioOutput } from './WebAudioOutput';
