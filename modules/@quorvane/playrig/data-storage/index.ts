export * from './DataStorage';
export * from './LocalStorage';
