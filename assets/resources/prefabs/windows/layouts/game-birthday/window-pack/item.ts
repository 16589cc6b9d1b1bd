/** A reward that flies out of the birthday present. */
export { default } from '../../common/resource';
