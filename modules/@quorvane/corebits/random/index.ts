export * from './Random';
export { seededGenerator } from './seededGenerator';
