export * from './SocialAdapter';
export * from './SocialRequest';
export * from './SocialService';
export * from './UserInfo';
