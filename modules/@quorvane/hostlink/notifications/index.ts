export * from './LocalNotificationHandler';
export * from './LocalNotificationProvider';
export * from './LocalNotificationService';
