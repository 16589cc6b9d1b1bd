import { director } from '@quorvane/stage';

/** What `?screen=` may name, to try a part of the game alone. The first one is the game itself. */
const screens: Readonly<Record<string, () => Promise<unknown>>> = {
  async game() {
    const { startGame } = await import('./startGame');
    await startGame();
    if (!import.meta.env.DEV) return;
    const { inspectGame } = await import('./inspectGame');
    window.game = inspectGame();
  },
  async board() {
    const { openBoard } = await import('#scripts/merge-game/first-board/openBoard');
    const board = await openBoard();
    if (!import.meta.env.DEV) return;
    const { inspect } = await import('#scripts/merge-game/first-board/inspect');
    window.board = inspect(board, director.scene!.canvas);
  },
  async title() {},
};

export function openScreen(name: string | null): Promise<unknown> {
  const open = (name && Object.hasOwn(screens, name) && screens[name]) || Object.values(screens)[0];
  return open();
}
