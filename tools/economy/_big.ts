import { storyRooms } from './rooms';
import { thing } from './things';
for (const r of storyRooms) r.orders[0].forEach((o) => { const p = Object.keys(o.parts).reduce((s, n) => s + thing(n as any).pieces, 0); if (p > 120) console.log(r.rank, r.name, o.type, Object.keys(o.parts).join('+'), p, o.reward[0].amount, o.payload?.availByMoney); });
