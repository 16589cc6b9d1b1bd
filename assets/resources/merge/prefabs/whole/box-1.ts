/** How the item "box-1" looks, which covers a closed cell. The board finds it by that name. */
export { default } from './lid';
