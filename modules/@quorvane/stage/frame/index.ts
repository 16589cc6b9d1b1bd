export { errorHook, reportError, reportRejection } from './errors';
export { onReset, resetWorld } from './reset';
export { addFrameStep, frameNumber, Phase, runFrame } from './steps';
