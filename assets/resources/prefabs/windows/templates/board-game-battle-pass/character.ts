/** Nobody, until the window says who. */
export { default } from '../../layouts/common/character-picture';
