export type { MessageHandler, MessageService } from './contracts';
export * from './Message';
export * from './MessageCenter';
export * from './MessageLimits';
export * from './MessageRequest';
