/** Flags that are listed on the spot, or taken from a constant, instead of from `opensDuring`. */
const HAND_WRITTEN = /\bignoreBlockingGameFlags\s*[:=]\s*(?:\[[^\]]|[A-Z])/;
/** Files with the hooks of events. `hookKit` has `showWindow` itself. */
const HOOKS = /^scripts\/configs\/event-games\/(?!hooks\/hookKit)/;
const OPENED = /\.run\(\s*(?:ACTIONS|eventFollowUps)\.(SHOW_\w+)/g;

/**
 * Finds windows that a busy game may refuse: those that the hooks of events open without `showWindow`, and flags
 * that don't come from `opensDuring`.
 */
export function findRefusedWindows(file: string, text: string): string[] {
  if (!file.startsWith('scripts/') || /\.(test|fixture)\.ts$/.test(file)) return [];
  const opened = HOOKS.test(file) ? [...text.matchAll(OPENED)].map(([, action]) => action) : [];
  return [...(HAND_WRITTEN.test(text) ? ['ignoreBlockingGameFlags'] : []), ...opened].map(
    (found) => `${file}: ${found}`,
  );
}
