export { connectPage, lookAway } from './page';
export * from './system';
export { view } from './view';
