const HAND_WRITTEN = /\bignoreBlockingGameFlags\s*[:=]\s*(?:\[[^\]]|[A-Z])/;
const HOOKS = /^scripts\/configs\/event-games\/(?!hooks\/hookKit)/;
const OPENED = /\.run\(\s*(?:ACTIONS|eventFollowUps)\.(SHOW_\w+)/g;

/** Finds windows that a busy game may refuse, as they open without `opensDuring` or `showWindow`. */
export function findRefusedWindows(file: string, text: string): string[] {
  if (!file.startsWith('scripts/') || /\.(test|fixture)\.ts$/.test(file)) return [];
  const opened = HOOKS.test(file) ? [...text.matchAll(OPENED)].map(([, action]) => action) : [];
  return [...(HAND_WRITTEN.test(text) ? ['ignoreBlockingGameFlags'] : []), ...opened].map(
    (found) => `${file}: ${found}`,
  );
}
