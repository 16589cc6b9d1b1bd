export * from './ShowInviteAction';
