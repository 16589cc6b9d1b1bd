export type { Action, ActionTag } from './Action';
export * from './actions';
export * from './easings';
export { ease, forever, parallel, repeat, sequence, tagged } from './groups';
export type { Curve, Key, Keys } from './keys';
export * from './moves';
export { call, delay, progress, removeSelf, type Settable, set } from './steps';
export * from './Tween';
