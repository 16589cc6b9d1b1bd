export * from './affixes';
export * from './URL';
export * from './URLSearchParams';
