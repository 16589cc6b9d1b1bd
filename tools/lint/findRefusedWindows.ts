const HAND_WRITTEN = /\bignoreBlockingGameFlags\s*[:=]\s*(?:\[[^\]]|[A-Z])/;
const HOOKS = /^scripts\/configs\/event-games\/(?!hooks\/hookKit)/;
const OPENED = /\.run\(\s*(?:ACTIONS|eventFollowUps)\.(SHOW_\w+)/g;

/** What opens a window by itself without the game's own lists, so that a busy game may refuse it. */
export function findRefusedWindows(file: string, text: string): string[] {
  if (!file.startsWith('scripts/') || /\.(test|fixture)\.ts$/.test(file)) return [];
  const opened = HOOKS.test(file) ? [...text.matchAll(OPENED)].map(([, action]) => action) : [];
  return [...(HAND_WRITTEN.test(text) ? ['ignoreBlockingGameFlags'] : []), ...opened].map(
    (found) => `${file}: ${found}`,
  );
}
