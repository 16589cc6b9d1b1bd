import { habits } from './habits';
import { Journey } from './Journey';
import { storyRooms } from './rooms';
const n=Number(process.argv[2]??65);
const t=Date.now();
for (const key of (process.argv[3]?[process.argv[3]]:Object.keys(habits)) as (keyof typeof habits)[]) {
  const j=new Journey(habits[key]); let total=0;
  console.log(key);
  for (const r of storyRooms.slice(0,n)) { const d=j.play(r); total+=d.days;
   console.log(r.rank, r.name.padEnd(18), d.days.toFixed(1).padStart(6), 'sit',d.sittings,'en',d.energy,'ord',d.orders,'mon',d.money,'wait',d.waited,'full',d.full,'sold',(100*d.sold/d.came).toFixed(0)+'%/'+(100*d.full/d.energy).toFixed(0),'long',Math.round(d.longest/60), 'min', Math.round(d.played/60));
   if (process.env.SRC) console.log("   ", (j as any).field.sources.map((s:any)=>s.thing.name).join(" "));
  }
  console.log(total.toFixed(0), Date.now()-t,'ms');
}
