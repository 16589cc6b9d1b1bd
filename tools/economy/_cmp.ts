import { habits } from './habits';
import { Journey } from './Journey';
import { storyRooms } from './rooms';
for (const [k, h] of Object.entries(habits)) for (const seed of ['a', 'b', 'c']) {
  const j = new Journey(h, undefined, seed); const ds = storyRooms.map((r) => j.play(r));
  const t = ds.reduce((s, d) => s + d.days, 0), sold = ds.reduce((s, d) => s + d.sold, 0) / ds.reduce((s, d) => s + d.came, 0), n = ds.reduce((s, d) => s + d.full, 0) / ds.reduce((s, d) => s + d.energy, 0);
  const top = (f: (d: any) => number) => [...ds].sort((a, b) => f(b) - f(a)).slice(0, 5).map((d) => `${d.room.rank}:${f(d).toFixed(1)}`).join(' ');
  console.log(k, seed, t.toFixed(0), 'first30', ds.slice(0, 30).reduce((s, d) => s + d.days, 0).toFixed(0), 'sold', (100 * sold).toFixed(0), (100 * n).toFixed(0), '| days', top((d) => d.days), '| long', top((d) => d.longest / 60), 'wait', (ds.reduce((s, d) => s + d.waited, 0) / ds.reduce((s, d) => s + d.played, 0) * 100).toFixed(0) + '%');
}
