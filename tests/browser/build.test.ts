import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, inject, test } from 'vitest';

test('the game that players get has no console in it', () => {
  const folder = inject('folder');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) =>
    name.endsWith('.js'),
  );
  const withText = (text: string) =>
    files.filter((name) => readFileSync(join(folder, name), 'utf8').includes(text));
  // A text that is surely there, and those of the commands, of the panel and of its menu.
  expect(withText('settingsPanel').length).toBeGreaterThan(0);
  for (const text of ['Не удалось распознать число', 'Закрыть', 'developer-tool', '__TEAM__'])
    expect(withText(text), text).toEqual([]);
});
