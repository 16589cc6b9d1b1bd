export * from './ChunkClassifier';
