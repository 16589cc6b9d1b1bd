let shown: HTMLElement | null = null;

/** A line over everything, for what the game itself can't say yet. An empty text takes it away. */
export function notice(text: string): void {
  if (typeof document === 'undefined') return;
  shown?.remove();
  shown = null;
  if (!text) return;
  shown = document.createElement('p');
  shown.role = 'alert';
  shown.textContent = text;
  shown.style.cssText =
    'position: fixed; z-index: 2; inset: auto 0 10%; margin: 0; padding: 8px; text-align: center; color: #fff; background: #2f2a78cc; font: 18px sans-serif';
  document.body.append(shown);
}

export const NO_CONNECTION = 'There is no connection. Hearthmoor goes on as soon as there is one.';
