/** Only the title: the ribbon belongs to the window. */
export { default } from '../../battle-pass/header';
