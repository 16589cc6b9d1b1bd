export * from './ButtonControlComponent';
export * from './ButtonStyle';
export * from './ButtonToggleStyle';
export * from './ControlComponent';
export type { ButtonOptions, ControlOptions } from './ControlOptions';
