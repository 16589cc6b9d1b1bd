// A name isn't translated.
export { default } from './en';
