export * from './EventEmitter';
export * from './EventListener';
export * from './EventObject';
