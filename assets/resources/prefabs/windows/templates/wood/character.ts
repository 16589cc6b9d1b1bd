/** Empty until the window names a character. */
export { default } from '../../layouts/common/character-picture';
