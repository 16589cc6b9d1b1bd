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
/** Parts of a championship in which a rival may play or sleep. */
const SLOTS = 48;
/** What somebody collects who comes for the first time: ten orders a day, of which each pays cups. */
const NEWCOMER = 3000;

export interface Rival {
  userId: string;
  name: string;
  score: number;
}

/** The same number from 0 to 1 for the same words, everywhere and always. */
function chance(...words: readonly (string | number)[]): number {
  let hash = 2166136261;
  for (const letter of words.join(':')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/**
 * Those against whom one player plays. Nothing of them is stored: their scores follow from the time. They keep about
 * his own pace, so that the first place is hard to win and the last one hard to get.
 */
export function rivalsOf(player: string, period: number, elapsed: number, lastScore: number): Rival[] {
  const pace = Math.max(lastScore, NEWCOMER);
  return NAMES.map((name, index) => {
    const key = [player, period, name] as const;
    // One or two are faster than he was, most are slower.
    const strength = 0.1 + 1.25 * ((index + chance(...key)) / NAMES.length) ** 1.4;
    const efforts = Array.from({ length: SLOTS }, (_, slot) => {
      const effort = chance(...key, slot);
      return effort < 0.45 ? 0 : effort;
    });
    const all = efforts.reduce((sum, effort) => sum + effort, 0);
    const now = elapsed * SLOTS;
    const done = efforts.reduce(
      (sum, effort, slot) => sum + effort * Math.min(1, Math.max(0, now - slot)),
      0,
    );
    return { userId: `rival:${name}`, name, score: Math.floor((pace * strength * done) / all) };
  });
}
