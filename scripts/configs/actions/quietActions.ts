import { DI } from '@quorvane/corebits';
import { ACTIONS } from '../constants/ActionConstants';

const nothing = DI.from('RunActions', { actions: [] });

/**
 * What the game asks for although there is nothing to show yet. A row in any other table goes before; whoever adds it
 * takes the line here away.
 */
export const quietActions = {
  // Packs for sale
  [ACTIONS.SHOW_LIMITED_PACKS_WINDOW]: nothing,
};
