export * from './AppReviewManager';
export * from './AppUpdateManager';
