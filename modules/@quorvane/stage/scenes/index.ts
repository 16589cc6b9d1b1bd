export { FrameGate, startClock } from './clock';
export { director } from './Director';
export { Scene } from './Scene';
export type { SceneDone, SceneProgress, SceneSource } from './SceneQueue';
