// For a language that may be offered later. The game's name isn't translated.
export { default } from './en';
