export * from './DialogComponent';
export * from './Hero';
export * from './SingleViewDialogComponent';
export * from './SpeakerComponent';
