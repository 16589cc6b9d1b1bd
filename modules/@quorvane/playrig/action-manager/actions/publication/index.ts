export * from './PublicationAction';
