import { talk } from './form/talk';

/** What belongs to no room. */
export default [talk('precise_throw_start', 'Doravi', [['Doravi_happy', 'Rirov_thinking', 'A fair! They let me have two darts. Rirov, stand further back.']])];
