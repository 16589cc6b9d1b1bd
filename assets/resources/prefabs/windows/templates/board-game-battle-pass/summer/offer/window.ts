/** The shop's page; only its ribbon is the season's. */
export { default } from '../../../fullscreen/window';
