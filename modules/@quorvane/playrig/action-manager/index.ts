export * from './Action';
export * from './ActionCaller';
export * from './ActionManager';
export * from './actions';
