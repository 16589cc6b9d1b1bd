async function play(): Promise<void> {
  const { followLanguage, startGame } = await import('./startGame');
  followLanguage();
  await startGame();
  if (!__TEAM__ && !import.meta.env.VITE_INSPECT) return;
  const { inspectGame } = await import('./inspectGame');
  window.game = inspectGame();
}

/**
 * What `?screen=` opens in development and on test pages, mostly a point in the middle of the game. If it is
 * left out, the first entry opens: the game itself.
 */
const screens: Readonly<Record<string, (query: URLSearchParams) => Promise<unknown>>> = {
  game: play,
  async merge() {
    const { beReady, goTo } = await import('./readyPlayer');
    // Customers order nothing as long as the player can pay for all tasks of his room.
    beReady('officeFrontYard', { money: 0 });
    goTo('merge');
    await play();
  },
  /**
   * `room` names the room, `step` is where its story continues, `done` is the number of finished tasks. With
   * `calm`, the player never reaches the next level, so that no event interrupts.
   */
  async room(query) {
    const { beReady } = await import('./readyPlayer');
    const step = query.get('step');
    const staysAtLevel = query.has('calm');
    const money = 10_000;
    beReady(query.get('room') ?? 'officeFrontYard', {
      money,
      staysAtLevel,
      done: Number(query.get('done')),
      ...(step && { step: Number(step) }),
    });
    await play();
  },
  async intro() {
    const { goTo } = await import('./readyPlayer');
    goTo('intro');
    await play();
  },
  /** The page without the game. */
  async title() {},
};

export async function openScreen(query: URLSearchParams): Promise<unknown> {
  if (__TEAM__) (await import('./devConsole')).install();
  // A real player must not play as a ready player, as he would lose what he wins and buys.
  else if (!import.meta.env.VITE_INSPECT) return play();
  // Here commands control the time, through `playClock`. The server's time would contradict it.
  if ('playClock' in window)
    (await import('#scripts/legacy/components/services/appTime')).appTime.isServerIgnored = true;
  const language = query.get('language');
  if (language !== null) (await import('./tryLanguage')).tryLanguage(language);
  const name = query.get('screen');
  const open = (name && Object.hasOwn(screens, name) && screens[name]) || Object.values(screens)[0];
  return open(query);
}
