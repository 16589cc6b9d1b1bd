import { config } from '#scripts/configs/config';
import type { PersonName } from '#scripts/configs/meta/characters';
import { profileOf } from '#scripts/configs/meta/roomProfiles';

/** How large a character is drawn in a room. */
export function characterScale(roomId: number, itemId: number): number {
  const figures = profileOf(roomId)?.figures ?? 1;
  if (typeof figures === 'number') return figures;
  const name = String(config.meta.items[itemId]).replace('Character_', '') as PersonName;
  return figures[name] ?? figures.everybody;
}
