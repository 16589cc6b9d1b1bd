export * from './Clip';
export { ClipPlayer } from './ClipPlayer';
export type { ClipState } from './ClipState';
