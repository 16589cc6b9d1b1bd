export { default } from './main-bitmap';
