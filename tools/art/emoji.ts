import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface IconSet {
  icons: Record<string, { body: string }>;
}

let icons: IconSet['icons'] | undefined;

/** The set is 100 MB of text, so only a build that draws something reads it. */
function allIcons() {
  if (!icons) {
    const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
    icons = (JSON.parse(readFileSync(file, 'utf8')) as IconSet).icons;
  }
  return icons;
}

/** Returns SVG for a field of 32 × 32. */
export function emojiBody(name: string): string {
  const icon = allIcons()[name];
  if (!icon) throw new Error(`unknown emoji "${name}"`);
  return icon.body;
}
