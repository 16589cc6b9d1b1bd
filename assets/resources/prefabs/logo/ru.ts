// The game's name isn't translated.
export { default } from './en';
