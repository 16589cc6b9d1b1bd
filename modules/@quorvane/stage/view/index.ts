export { connectPage } from './page';
export * from './system';
export { view } from './view';
