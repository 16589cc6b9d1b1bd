/** What comes out of the present. */
export { default } from '../../common/resource';
