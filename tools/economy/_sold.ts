import { habits } from './habits';
import { Journey } from './Journey';
import { storyRooms } from './rooms';
const j = new Journey(habits.middle) as any;
const all = new Map<string, number>();
for (const r of storyRooms.slice(0, 65)) {
  const sold = new Map<string, number>();
  const b = j.board; const P = Object.getPrototypeOf(b);
  b.sell = function (t: any) { if (!(b as any).inner) { sold.set(t.name, (sold.get(t.name) ?? 0) + 1); all.set(t.line, (all.get(t.line) ?? 0) + t.pieces); } return P.sell.call(this, t); };
  b.merge = function (t: any) { (b as any).inner = 1; P.merge.call(this, t); (b as any).inner = 0; };
  b.serve = function (t: any) { (b as any).inner = 1; P.serve.call(this, t); (b as any).inner = 0; };
  b.look = function () { (b as any).inner = 1; P.look.call(this); (b as any).inner = 0; };
  const d = j.play(r);
  if ([8, 17, 25, 33, 47].includes(r.rank)) {
    console.log(r.rank, r.name, (100 * d.sold / d.came).toFixed(0) + '%');
    console.log(' sold', [...sold].sort((a, b) => b[1] - a[1]).slice(0, 40).map((e) => e.join('*')).join(' '));
    console.log(' things', [...b.things].map(([t, c]: any) => `${t.name}*${c}`).join(' '));
    console.log(' sources', b.sources.map((s: any) => s.thing.name).join(' '));
  }
}
console.log([...all].sort((a, b) => b[1] - a[1]));
