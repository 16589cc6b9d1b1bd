export { createStage, type Finger, type TestStage } from './createStage';
export { isMoving } from './isMoving';
