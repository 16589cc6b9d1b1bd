import { type Component, make, type Node, node } from '@quorvane/stage';
import { playMergeInterfaceMetaComponent } from '#scripts/legacy/components/interface/buttons/playMergeInterfaceMetaComponent';
import { picture } from '../pictures';
import { bigButton } from './bigButton';

/** The events that decorate the box while they run; New Year does so only in its own room. */
const DECORATIONS = ['gardenParty', 'halloween', 'newYear', 'swimDay', 'xmas'] as const;

const decoration = (name: (typeof DECORATIONS)[number]) =>
  node({ name, x: -62, y: 66, scale: 0.62, active: false, components: [picture(`offers/${name}`)] });

/** Leads to the merge board. Rewards won elsewhere that wait on the board fly here. */
export function playButton(...components: readonly Component[]): Node {
  const control = make(playMergeInterfaceMetaComponent);
  const box = node({ name: 'default', y: 28, scale: 0.62, components: [picture('board/carton')] });
  const root = bigButton('playMerge', {
    paint: 'green',
    control,
    handler: 'onPlay',
    caption: 'play',
    silent: true,
    components,
    children: [box, ...DECORATIONS.map(decoration)],
  });
  control.button = root;
  return root;
}
