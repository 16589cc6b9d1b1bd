export * from './ImagePublicationResolver';
export * from './MessagePublicationResolver';
export * from './PublicationManager';
export * from './PublicationResolver';
