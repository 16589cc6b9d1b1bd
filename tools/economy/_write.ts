// one-off: writes our own order groups anew
import { readFileSync, writeFileSync } from 'node:fs';
import { Random } from '@quorvane/corebits';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { orderPrices } from '#scripts/merge-game/configs/main/tasks/orderPrices';
import { storyRooms } from './rooms';
import { makersOf, makerLines, piecesPerTap, thing } from './things';

const DIR = process.env.OUT ?? 'scripts/merge-game/configs/main/tasks';
const SRC = '/tmp/oldtasks';
const BOXES: Record<string, string[]> = {
  'design-box': ['design-tool', 'design-food'],
  'garden-box': ['garden-tool', 'garden-statue', 'plant-flower', 'tree-apple'],
  'cleaning-box': ['cleaning-tool', 'cleaning-detergent', 'toilet-paper'],
  'shop-box': ['shop-furniture', 'shop-storage', 'crane-plumbing'],
  'repair-box': ['repair-tool', 'repair-lighting'],
  cabinet: ['cabinet-transport', 'sewing-curtains', 'pinata-candy'],
};
const lineOfBox = (line: string) => Object.keys(BOXES).find((b) => BOXES[b].includes(line))!;
const ALL = Object.values(BOXES).flat();

/** what lies about on the board of somebody who plays on average */
class Stock {
  pieces = new Map<string, number>();
  charges = new Map<string, number>();
  taps = 0;
  level = 5;
  get(line: string) { return this.pieces.get(line) ?? 0; }
  add(line: string, n: number) {
    this.pieces.set(line, this.get(line) + n);
    const maker = makerLines.get(line);
    while (maker && this.get(line) >= maker.pieces) {
      this.pieces.set(line, this.get(line) - maker.pieces);
      this.charges.set(line, (this.charges.get(line) ?? 0) + maker.work!.count);
    }
  }
  tapThing(name: string) {
    this.taps++;
    const t = thing(name as MergeItemName);
    for (const l of new Set(t.work!.gives.map(([g]) => g.line))) this.add(l, piecesPerTap(t, l));
  }
  avail(line: string): number {
    let all = this.get(line);
    for (const maker of makersOf(line)) all += (this.charges.get(maker.line) ?? 0) * piecesPerTap(maker, line);
    return all;
  }
  need(line: string, n: number) {
    while (this.get(line) < n) {
      const maker = makersOf(line).find((m) => (this.charges.get(m.line) ?? 0) >= 1) ;
      if (maker) { this.charges.set(maker.line, this.charges.get(maker.line)! - 1); this.tapThing(maker.name); }
      else {
        const up = makersOf(line)[0];
        const second = up && makersOf(up.line)[0];
        if (second && (this.charges.get(second.line) ?? 0) >= 1) { this.charges.set(second.line, this.charges.get(second.line)! - 1); this.tapThing(second.name); }
        else this.tapThing(`${lineOfBox(line)}-${this.level}`);
      }
    }
  }
  use(line: string, n: number) { this.need(line, n); this.pieces.set(line, this.get(line) - n); }
  /** what he throws away when there is too much */
  tidy(limit: number) { let sold = 0; for (const [l, n] of this.pieces) if (n > limit) { sold += n - limit; this.pieces.set(l, limit); } return sold; }
}
const stock = new Stock();

const CAP: Record<string, number> = { 'design-tool': 6, 'garden-statue': 4, 'cleaning-detergent': 4, 'shop-storage': 4, 'repair-lighting': 4, 'crane-plumbing': 4, 'toilet-paper': 4, 'plant-flower': 4, 'pinata-candy': 4, 'tree-apple': 3 };
const cap = (line: string, rank: number) => MAIN.includes(line) ? (rank <= 3 ? 5 : rank <= 30 ? 6 : 7) : rank <= 7 ? (line === 'tree-apple' ? 3 : (CAP[line] ?? 5)) : line === 'tree-apple' ? 4 : line === 'pinata-candy' || line === 'plant-flower' ? 5 : line === 'design-food' ? 6 : rank > 25 && line !== 'cleaning-detergent' ? 6 : 5;

const price = (i: string) => { const [, l, n] = /^(.+)-(\d+)$/.exec(i)!; return orderPrices[l as 'design-tool']![Number(n) - 1]; };

const isGiven = (g: string) => /^\s*(level .*\n\s*)?\d/.test(g);
const MAIN = ['design-tool', 'garden-tool', 'cleaning-tool', 'shop-furniture', 'repair-tool', 'cabinet-transport'];

/** Small ones, and bigger ones in between: the four in sight always hold both. */
const LONG = Number(process.env.LONG ?? 60);
const PLACES = 'SLMSMSLSMSLSMSM';
function sizes(rank: number, index: number, r: Random): number[] {
  const kind = PLACES[index % 15], x = r.getNumber();
  if (rank <= 3) return kind === 'S' ? [3] : kind === 'M' ? (x < 0.6 ? [4] : [3, 3]) : x < 0.5 ? [5] : [4, 4];
  if (rank <= 12) return kind === 'S' ? [x < 0.5 ? 3 : 4] : kind === 'M' ? (x < 0.5 ? [4, 3] : [5]) : x < 0.5 ? [5, 4] : [6];
  if (rank <= 30) return kind === 'S' ? [4] : kind === 'M' ? (x < 0.5 ? [4, 4] : x < 0.8 ? [5] : [4, 3, 3]) : x < 0.5 ? [5, 5] : [6, 4];
  return kind === 'S' ? [4] : kind === 'M' ? (x < 0.4 ? [5, 4] : x < 0.8 ? [5] : [4, 4, 3]) : x < 0.6 ? [6, 5] : x < 0.8 ? [7] : [5, 5, 4];
}

function group(rank: number, boxes: string[], lines: string[], r: Random): string[][] {
  const asked = boxes.flatMap((b) => BOXES[b]).filter((l) => lines.includes(l));
  const orders: string[][] = [];
  const recent: string[] = [];
  for (let i = 0; i < 15; i++) {
    const parts: [string, number][] = [];
    for (const size of sizes(rank, i, r)) {
      let best = '', high = -1e9;
      for (const line of asked) {
        if (parts.some(([l]) => l === line) || (asked.length > 5 && recent.filter((l) => l === line).length >= 4)) continue;
        const level = Math.min(size, cap(line, rank));
        const pieces = 2 ** (level - 1);
        const have = Math.min(MAIN.includes(line) ? 5 : 3, stock.avail(line) / pieces);
        const times = recent.filter((l) => l === line).length;
        const score = have + r.getNumber() * 0.7 - (recent.slice(-3).includes(line) ? 1.5 : 0) - (size - level) * 0.5 - Math.max(0, times - 2) * 1.2;
        if (score > high) { high = score; best = line; }
      }
      if (!best) continue;
      let level = Math.min(size, cap(best, rank));
      // a good deal of it lies about already
      while (level < cap(best, rank) && size >= 4 && stock.get(best) > 1.5 * 2 ** level) level++;
      parts.push([best, level]);
      recent.push(best);
      stock.use(best, 2 ** (level - 1));
    }
    orders.push(parts.map(([l, n]) => `${l}-${n}`));
  }
  return orders;
}

function wrap(orders: string[][], extra = new Set<number>()): string {
  const words = orders.map((p, i) => p.join(' + ') + (extra.has(i) ? ' extra' : '') + (i < orders.length - 1 ? ' |' : ''));
  const rows: string[] = [];
  let row = ' ';
  for (const w of words) {
    if (row.length + 1 + w.length > 108) { rows.push(row); row = ' '; }
    row += ` ${w}`;
  }
  rows.push(row);
  return rows.join('\n');
}

for (const room of storyRooms.slice(1)) {
  const name = `${room.name[0].toUpperCase()}${room.name.slice(1)}TasksConfig.ts`;
  const text = readFileSync(`${SRC}/${name}`, 'utf8');
  const [, head, body, tail] = /^([\s\S]*?orders\(`\n)([\s\S]*?)\n(`\);\n)$/.exec(text)!;
  const groups = body.split(/\n\s*\n/);
  const r = new Random(room.name);
    stock.level = Math.min(9, 5 + Math.floor(room.rank / 12));
  const t0 = stock.taps; let thrown = 0;
  for (const g of groups.filter(isGiven)) { for (const m of g.match(/[a-z]+(-[a-z]+)*-\d+(?!\d)/g) ?? []) { const t = thing(m as MergeItemName); if (ALL.includes(t.line)) stock.use(t.line, t.pieces); } thrown += stock.tidy(40); }
  const cost = room.tasks.reduce((s, t) => s + t.price, 0);
  let pay = 0, spare = 0;
  const own = groups.filter((g) => !isGiven(g));
  const out = groups.filter(isGiven);
  const keys = Object.keys(BOXES);
  const start = room.rank % 6;
  const write = (at: number, old?: string, big: string[] = []) => {
    const oldLines = new Set(old?.match(/[a-z-]+(?=-\d)/g) ?? []);
    let lines = ALL, boxes: string[];
    if (room.rank <= 7 && old) {
      lines = ALL.filter((l) => oldLines.has(l));
      boxes = keys.filter((b) => BOXES[b].some((l) => oldLines.has(l)));
      if (boxes.length > 3) { const s = at % boxes.length; boxes = [0, 1, 2].map((i) => boxes[(s + i) % boxes.length]); }
    } else boxes = [0, 1, 2].map((i) => keys[(start + Math.floor(at / 3) + i) % 6]);
    if (big.length > 0) {
      // What is made for the long ones leaves these; the main things themselves go into the long ones.
      const of = [...new Set(big.map(lineOfBox))];
      boxes = [...of, ...boxes.filter((b) => !of.includes(b))].slice(0, Math.max(3, of.length));
      lines = lines.filter((l) => !big.includes(l));
    }
    const orders = group(room.rank, [...new Set(boxes)], lines, r);
    // Money for which nobody has to finish a long one.
    const extra = new Set<number>();
    orders.forEach((parts, i) => {
      const worth = parts.reduce((s, p) => s + price(p), 0);
      if (spare > 0 && i % 3 !== 0) { extra.add(i); spare -= worth; } else pay += worth;
    });
    out.push(wrap(orders, extra));
  };
  // Beside the long ones of the first group there are always others.
  if (out.length === 1 && room.rank > 2) {
    const extra = / extra(\n|$)/.test(out[0]);
    const given = out.pop()!;
    const counted = room.orders[0].slice(0, given.split('\n').filter((l) => /^\s*\d/.test(l)).length).reduce((s, o) => s + (o.payload?.availByMoney ? o.reward[0].amount : 0), 0);
    pay = counted;
    const long = room.orders[0].filter((o) => o.payload?.availByMoney && Object.keys(o.parts).reduce((s, n) => s + thing(n as MergeItemName).pieces, 0) > LONG && given.includes(Object.keys(o.parts).join(' + ')));
    spare = long.reduce((s, o) => s + o.reward[0].amount, 0) * 1.1;
    const isLong = extra || long.length > 0;
    const more: string[] = [];
    const big = [...new Set((given.match(/[a-z]+(-[a-z]+)*-\d+(?!\d)/g) ?? []).map((m) => thing(m as MergeItemName)).filter((t) => t.pieces >= 64).map((t) => t.line))];
    do { write(more.length, own[0], more.length < 2 && room.rank > 7 ? big : []); more.push(out.pop()!); } while ((isLong || process.env.ALL) && (pay < cost * 1.02 || spare > 0));
    out.push([given, ...more.map((m, i) => (i < more.length - 1 ? `${m} |` : m))].join('\n'));
  }
  own.forEach((old, at) => write(at + 1, old));
  while (pay < cost * 1.2) write(out.length, room.rank <= 7 ? own.at(-1) : undefined);
  thrown += stock.tidy(60);
  console.log(room.rank, room.name, 'taps', stock.taps - t0, 'pay', pay, 'cost', cost, 'coins/tap', (pay / (stock.taps - t0)).toFixed(1), 'thrown', thrown.toFixed(0), 'left', [...stock.pieces].filter(([, n]) => n > 30).map(([l, n]) => `${l} ${n.toFixed(0)}`).join(','), 'groups', groups.length, out.length);
  writeFileSync(`${DIR}/${name}`, head + out.join('\n\n') + '\n' + tail);
}
