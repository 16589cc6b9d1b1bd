export { default } from './lid';
