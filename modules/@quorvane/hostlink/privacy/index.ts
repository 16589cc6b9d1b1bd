export * from './NativePrivacyManager';
export * from './PrivacyManager';
export * from './PrivacyStatus';
