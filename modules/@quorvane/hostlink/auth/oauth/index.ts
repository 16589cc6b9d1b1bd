export * from './AppleWebSdkOAuthClient';
export * from './FacebookWebSdkOAuthClient';
export * from './GoogleWebSdkOAuthClient';
export * from './MicrosoftWebSdkOAuthClient';
export * from './OAuthClient';
export * from './OAuthProvider';
