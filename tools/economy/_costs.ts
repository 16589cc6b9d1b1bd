import { storyRooms } from '#tools/economy/rooms';
for (const r of storyRooms) { const c=r.tasks.reduce((s,t)=>s+t.price,0);
 console.log(r.rank,r.name,c,'tasks',r.tasks.length,'groups',r.orders.map(g=>g.length).join(','),'pays',r.orders.flat().reduce((s,o)=>s+(o.payload?.availByMoney?o.reward[0].amount:0),0));}
