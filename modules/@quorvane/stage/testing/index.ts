export { createStage, type Finger, type TestStage } from './createStage';
