export * from './boardText';
export * from './HandClock';
export * from './Purse';
export * from './TestBoard';
