import { habits } from './habits';
import { Journey } from './Journey';
import { storyRooms } from './rooms';
for (const seed of ['a', 'b']) {
const j = new Journey(habits.middle, undefined, seed) as any;
for (const r of storyRooms.slice(0, 65)) {
  const serve = Object.getPrototypeOf(j.board).serve; let gap = 0, text = '', at = 0;
  j.board.serve = function (o: any) {
    const g = (j.played - j.servedAt) / 60; at++;
    if (g > gap) { gap = g; text = `order ${at} ${g.toFixed(0)} min: served ${o.parts.map((p: any) => p[0].name)} of ${this.orders.map((o: any) => o.parts.map((p: any) => p[0].name).join('+')).join(' | ')}`; }
    serve.call(this, o);
  };
  j.play(r);
  if (gap > 7) console.log(seed, r.rank, r.name, text);
}}
