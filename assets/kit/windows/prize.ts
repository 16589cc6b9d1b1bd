import { instantiateFrom, make, type Node, node } from '@quorvane/stage';
import { picture } from '../pictures';
import { FitGroupComponent } from '../shop/FitGroupComponent';

/** What can be won, as large as its place allows. The window can show `rays` behind a single thing. */
export function prize(x: number, y: number, width: number): { node: Node; row: Node; rays: Node } {
  const row = instantiateFrom('resources/prefabs/interface/rewards');
  row.attach(make(FitGroupComponent, { maxScale: 1.16 }));
  const rays = node({ name: 'rays', scale: 1.05, active: false, components: [picture('passes/rays')] });
  return { node: node({ name: 'prize', x, y, width, height: 196, children: [rays, row] }), row, rays };
}
