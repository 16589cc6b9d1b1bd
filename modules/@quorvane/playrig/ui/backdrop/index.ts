export * from './BackdropController';
export * from './BackdropManager';
