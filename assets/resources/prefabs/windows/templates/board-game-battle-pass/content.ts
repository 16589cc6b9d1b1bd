/** Words, for a window that has nothing of its own to show. */
export { default } from '../../layouts/text';
