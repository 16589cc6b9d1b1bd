import { Button, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { BattlePassPointersComponent } from '#scripts/meta/windows/battle-pass/BattlePassDelimiterComponent';
import { BattlePassTicketComponent } from '#scripts/meta/windows/battle-pass/BattlePassTicketComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { spinnerOf } from '../spinner';
import { GOLDEN, type PassLook } from './passLook';
import { CELL, CELL_Y, STRIP } from './rewardStrip';

const HEAD = { width: STRIP.heads - 24, height: CELL.height };

function head(name: string, key: TextKey, y: number, paper: string, sign: string, scale: number): Node {
  const words = localText('body', {
    name: 'words',
    key,
    y: -72,
    width: HEAD.width - 30,
    height: 100,
    label: { fontSize: 40, overflow: 'shrink' },
  });
  return node({
    name,
    // Leaves a wider gap on the right, before the levels.
    x: -8,
    y,
    ...HEAD,
    components: [sheet(paper)],
    children: [node({ name: 'sign', y: 36, scale, components: [picture(sign)] }), words.node],
  });
}

const heads = ({ ticket, row }: PassLook) => {
  const gold = head('gold', row, CELL_Y, 'passes/gold', ticket, 0.72);
  return { gold, free: head('free', 'battlePassFreeRow', -CELL_Y, 'panels/cream', 'icons/gift', 1.3) };
};

/** Names both rows for owners of the pass. */
export function passPointers(look = GOLDEN): Node {
  const { gold, free } = heads(look);
  gold.addChild(
    node({
      name: 'check',
      x: HEAD.width / 2 - 34,
      y: HEAD.height / 2 - 34,
      components: [picture('marks/ready')],
    }),
  );
  return node({ name: 'heads', components: [make(BattlePassPointersComponent)], children: [gold, free] });
}

/** For everybody else, the name of the golden row sells the pass. */
export function passTicket(look = GOLDEN): Node {
  const { gold, free } = heads(look);
  const corner = { x: HEAD.width / 2 - 34, y: HEAD.height / 2 - 34 };
  const lock = node({ name: 'lock', ...corner, components: [picture('marks/lock')] });
  const spinner = spinnerOf(0.6, { ...corner, active: false });
  gold.attach(make(Button, { transition: 'scale', careful: true }));
  gold.addChild(lock);
  gold.addChild(spinner);
  const layout = make(BattlePassTicketComponent, {
    // The spinner replaces the lock until the store has answered.
    _buyPassButtonLabel: lock,
    _buyPassButtonSpinner: spinner,
    _buyButtonNode: gold,
  });
  const root = node({ name: 'heads', components: [layout], children: [gold, free] });
  callOnTap(gold, layout, 'handleBuyClick');
  return root;
}
