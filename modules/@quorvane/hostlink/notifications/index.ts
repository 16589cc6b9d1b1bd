export * from './GooglePlayGamePCLocalNotificationProvider';
export * from './LocalNotificationHandler';
export * from './LocalNotificationHandlers';
export * from './LocalNotificationMessage';
export * from './LocalNotificationProvider';
export * from './LocalNotificationService';
export * from './ProxyLocalNotificationProvider';
