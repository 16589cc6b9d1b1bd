import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import type { DiceBoardEvent } from '#scripts/board-game/DiceBoardEvent';
import type { Die } from '#scripts/board-game/engine/dice/BoardGameDiceRollSystem';
import type { DevConsoleState } from '#scripts/common/DevConsoleState';

interface Options extends ActionOptions {
  context: EventGameContext<DiceBoardEvent>;
  devConsoleState: DevConsoleState;
  /** The number of steps, such as "8", or what each die shows: "left:2,right:3". */
  value: string;
}

const DICE = ['left', 'center', 'right'];

/** Only accepts whole steps forward: after half a step, the cell that the piece reaches would do nothing. */
function die(type: string, text: string | number): Die {
  const value = Number(text);
  if (!DICE.includes(type) || !Number.isInteger(value) || value < 0 || value > 1000)
    throw new Error(`Expected a die and a whole number from 0 to 1000, not "${type}:${text}"`);
  return { type, value };
}

/** A single number is shared out: the centre die shows up to 6 of it, and the left one the rest. */
export function readDice(text: string): Die[] {
  const total = Number(text);
  if (Number.isNaN(total)) {
    return text.split(',').map((pair) => {
      // A missing value must not count as 0, which an empty text would.
      const [type = '', value = 'nothing'] = pair.split(':');
      return die(type.trim(), value);
    });
  }
  const dice = [die('center', Math.min(total, 6))];
  return total > 6 ? [...dice, die('left', total - 6)] : dice;
}

/** Throws the dice with a given result. */
export class BoardGameMoveDevConsoleAction extends Action<Options> {
  override async run(): Promise<void> {
    const { context, devConsoleState, value } = this.options;
    const game = context.getGame()?.getBoardGame();
    if (!game) throw new Error('No active board game');
    const dice = readDice(value);
    await devConsoleState.component?.hide();
    game.doMove(dice);
  }
}
