import { bundles, director, reportError, type Scene, SystemEvent, system } from '@quorvane/stage';
import { loadArt } from './art';
import { BoardSave, type SavedBoard } from './BoardSave';
import { boardScene } from './BoardScene';
import { FirstBoard } from './FirstBoard';
import { customers } from './orders';
import { Wallet } from './Wallet';

/** Loads the board, goes on where the player left it, and lets it live. */
export async function openBoard(): Promise<FirstBoard> {
  await loadArt(await bundles.load('resources'), customers);
  const { board, scene } = restore();
  director.runScene(scene);
  const ticking = setInterval(() => board.tick(), 1000);
  scene.whenDestroyed(() => clearInterval(ticking));
  return board;
}

/** A save that this version cannot read must not keep the player out. */
function restore(): { board: FirstBoard; scene: Scene } {
  const saved = BoardSave.read();
  try {
    return build(saved);
  } catch (error) {
    if (!saved) throw error;
    reportError(error);
    return build(null);
  }
}

function build(saved: SavedBoard | null): { board: FirstBoard; scene: Scene } {
  const wallet = new Wallet(saved?.wallet);
  const save = new BoardSave(wallet);
  system.events.on(SystemEvent.HIDE, () => save.flush());
  const board = new FirstBoard(wallet, save);
  const scene = boardScene(board);
  board.load(saved);
  return { board, scene };
}
