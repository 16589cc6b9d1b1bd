/** A text. The only window with this template replaces it. */
export { default } from '../../layouts/text';
