export * from './componentKeys';
export * from './systemKeys';
export * from './types';
