export * from './ScreenLocker';
