/** A text, for windows that have no content of their own. */
export { default } from '../../layouts/text';
