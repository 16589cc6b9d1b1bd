// The cues that any scene can use. `talk.ts` has options for dialogs; `lead.ts` leads the player to a button.
export * from './cues/acting';
export * from './cues/cast';
export * from './cues/course';
export * from './cues/movingHint';
export * from './cues/things';
