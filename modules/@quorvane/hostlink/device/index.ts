export * from './DeviceInfo';
export * from './MockScreenProvider';
export * from './NativeDeviceInfo';
export * from './NativeScreenProvider';
export * from './ScreenManager';
export * from './ScreenProvider';
export * from './WebScreenProvider';
