export * from './TapComponent';
export * from './TapInputHandler';
export * from './TapSystem';
