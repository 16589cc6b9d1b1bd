export * from './inTime';
export * from './NativeBridge';
export * from './Patience';
