import { definePrefab, make, node } from '@quorvane/stage';
import { control, onColour, onPaper } from '#assets/kit/album/parts';
import { picture, sheet } from '#assets/kit/pictures';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';

/** The button to the star store, with the stars that the player can spend there. */
export default definePrefab(() => {
  const star = node({ name: 'star', x: -126, y: 8, scale: 1.05, components: [picture('icons/star')] });
  const name = onColour({
    name: 'name',
    key: 'starStoreTitle',
    x: 46,
    y: 32,
    width: 238,
    height: 56,
    size: 42,
  });
  const pill = node({
    name: 'pill',
    x: 46,
    y: -22,
    width: 176,
    height: 56,
    components: [sheet('counters/pill')],
  });
  // The album's window finds this node by its name, and writes the number of stars.
  const amount = onPaper({ name: 'amount', x: 46, y: -21, width: 140, height: 50, size: 38 });
  const alert = node({ name: 'alert', x: 172, y: 60, active: false, components: [picture('marks/alert')] });
  return control({
    name: 'starStore',
    width: 372,
    height: 152,
    components: [sheet('buttons/yellow-large'), make(BaseAttentionIndicator, { _indicator: alert })],
    children: [star, name.node, pill, amount.node, alert],
  });
});
