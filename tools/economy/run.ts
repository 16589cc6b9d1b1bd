import { mkdirSync, writeFileSync } from 'node:fs';
import '#tools/run/endWithReader';
import { drawCurve } from './curve';
import { type Habit, habits } from './habits';
import type { Gain } from './PassTasks';
import { type Diary, Playthrough } from './Playthrough';
import { lastLevel, levelsReached, passes } from './passes';
import { rooms } from './rooms';

const FILE = '.cache/economy.svg';
/** Played after the last room. They take two months. */
const CHAMPIONSHIPS = 15;

const share = (part: number, whole: number): string => `${((100 * part) / whole).toFixed(0)}%`;
const minutes = (seconds: number): string => (seconds / 60).toFixed(1);

const columns: Record<string, (diary: Diary) => string | number> = {
  days: ({ days }) => days.toFixed(1),
  'sittings begun': ({ sittings }) => sittings,
  energy: ({ energy }) => energy,
  orders: ({ orders }) => orders,
  coins: ({ money }) => money,
  'min waiting': ({ waited }) => minutes(waited),
  'board full': ({ sales }) => sales,
  sold: ({ soldPieces, pieces }) => share(soldPieces, pieces),
  'big orders only': ({ bigOrdersOnly, played }) => share(bigOrdersOnly, played),
  'longest min without order': ({ longestGap }) => minutes(longestGap),
};

function addUp(diaries: readonly Diary[]): Diary {
  const sum = { ...diaries[0] };
  for (const diary of diaries.slice(1))
    for (const key of Object.keys(sum) as (keyof Diary)[])
      sum[key] = key === 'longestGap' ? Math.max(sum[key], diary[key]) : sum[key] + diary[key];
  return sum;
}

function print(diaries: readonly Diary[]): void {
  const names = [...rooms.map(({ rank, name }) => `${rank} ${name}`), 'all'];
  const rows = [...diaries, addUp(diaries)].map((diary) =>
    Object.values(columns).map((read) => String(read(diary))),
  );
  const titles = Object.keys(columns);
  const line = (first: string, cells: readonly string[]): string =>
    first.padEnd(20) + cells.map((cell, at) => cell.padStart(titles[at].length + 2)).join('');
  console.log([line('', titles), ...rows.map((cells, at) => line(names[at], cells))].join('\n'));
}

function printPasses(gains: readonly Gain[]): void {
  for (const [name, pass] of Object.entries(passes)) {
    const levels = levelsReached(pass, gains);
    const [least, usual, most] = [levels[0], levels[levels.length >> 1], levels.at(-1)];
    console.log(`${name}: mostly up to level ${usual} of ${lastLevel(pass)}, from ${least} to ${most}`);
  }
}

const daysOf: Record<string, number[]> = {};
for (const [name, habit] of Object.entries<Habit>(habits)) {
  const journey = new Playthrough(habit);
  const diaries = rooms.map((room) => journey.play(room));
  console.log(`\n${name}`);
  print(diaries);
  console.log('Passes and parties up to the last room:');
  printPasses(journey.passTasks.gains);
  // Begins new `passTasks`, so their gains are only those of the championships.
  journey.compete(CHAMPIONSHIPS);
  console.log('Passes and parties after the last room:');
  printPasses(journey.passTasks.gains);
  let day = 0;
  daysOf[name] = diaries.map(({ days }) => (day += days));
}
mkdirSync('.cache', { recursive: true });
writeFileSync(FILE, drawCurve(daysOf));
console.log(`\nThe curve has been drawn in ${FILE}`);
