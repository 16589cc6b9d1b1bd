export * from './FullscreenWindowComponent';
export * from './layouts';
export * from './WindowComponent';
export * from './WindowController';
export * from './WindowFactory';
export * from './WindowLayoutHolder';
export * from './WindowManager';
export type { AudioEffectsPlayer, LayoutOptions, WindowOptions, WindowTable } from './WindowOptions';
