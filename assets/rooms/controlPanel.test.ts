import { lookUpsOf, make, node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { RoomCamera } from '#scripts/legacy/components/meta/rooms/RoomCamera';
import { addControlPanel } from './controlPanel';

test('the shade of locked cards is loaded with the panel', () => {
  const { needs } = lookUpsOf(() => addControlPanel(node(), make(RoomCamera)));
  expect(needs).toContain('resources/ui/panels/dark');
});
