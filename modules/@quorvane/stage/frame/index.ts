export { errorHook, reportError, reportRejection } from './errors';
export { onReset, resetWorld } from './reset';
export { addFrameStep, frameNumber, isInFrame, Phase, runFrame } from './steps';
