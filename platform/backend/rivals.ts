const NAMES = [
  'Luna',
  'Oskar',
  'Mei',
  'Pablo',
  'Ines',
  'Teo',
  'Wanda',
  'Kofi',
  'Zara',
  'Emil',
  'Noor',
  'Jonas',
  'Greta',
  'Ravi',
  'Ida',
  'Marco',
  'Yuki',
  'Anton',
  'Paula',
  'Sami',
];
/** Parts of a championship. In each of them a rival plays or sleeps. */
const SLOTS = 48;
/** Cups of a player who fills ten orders a day. Each of them pays some. */
const USUAL_SCORE = 3000;
/** In a hard championship the rivals get up to three times as many, in an easy one down to a third. */
const SPREAD = 3;

export interface Rival {
  userId: string;
  name: string;
  score: number;
}

/** Returns a number from 0 to 1 that is always the same for the same words. */
function chance(...words: readonly (string | number)[]): number {
  // The FNV-1a hash, with its bits mixed once more, as similar words would give similar numbers.
  let hash = 2166136261;
  for (const letter of words.join(':')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/**
 * Returns a player's rivals in the championship with the number `period`. `elapsed` tells how much of it is
 * over: 0 at the beginning, 1 at the end. Nothing about the rivals is stored, as their scores follow from the
 * time. Some championships are harder than others, so that nobody always wins or never. They get no harder
 * when the player does well, as he would win less often than somebody who only plays every second one.
 */
export function rivalsOf(player: string, period: number, elapsed: number): Rival[] {
  const baseScore = USUAL_SCORE * SPREAD ** (2 * chance(player, period) - 1);
  // About four end above `baseScore`, the others below.
  const strengths = NAMES.map(
    (name, index) => 0.1 + 1.25 * ((index + chance(player, period, name)) / NAMES.length) ** 1.4,
  );
  // Drawn anew for each championship, so that nobody always wins.
  const lot = (name: string): number => chance(player, period, name, 'lot');
  const ranking = NAMES.toSorted((a, b) => lot(a) - lot(b));
  return NAMES.map((name) => {
    const strength = strengths[ranking.indexOf(name)]!;
    const efforts = Array.from({ length: SLOTS }, (_, slot) => {
      const effort = chance(player, period, name, slot);
      return effort < 0.45 ? 0 : effort;
    });
    const all = efforts.reduce((sum, effort) => sum + effort, 0);
    const now = elapsed * SLOTS;
    const done = efforts.reduce(
      (sum, effort, slot) => sum + effort * Math.min(1, Math.max(0, now - slot)),
      0,
    );
    return { userId: `rival:${name}`, name, score: Math.floor((baseScore * strength * done) / all) };
  });
}
