// All that a story can be written with.
export * from './cues/acting';
export * from './cues/cast';
export * from './cues/course';
export * from './cues/movingHint';
export * from './cues/things';
