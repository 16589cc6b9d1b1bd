import { make } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import { CollectionGameActions } from '#scripts/configs/card-collection/CollectionGameActions';
import { createTestScene } from '../../../components/helpers/kit.fixture';
import { CollectionItemDropsLayoutComponent } from './CollectionItemDropsLayoutComponent';

test('a tap on the bubble about a sold pack explains what packs are for', () => {
  const run = vi.fn();
  const kit = createTestScene({ ActionManager: { run } });
  const bubble = kit.add(make(CollectionItemDropsLayoutComponent));
  const showInfoWindowAction = CollectionGameActions.ShowHowToPlayWindow;
  bubble.setContent({ pack: { getStars: () => 2, getSize: () => 3 }, showInfoWindowAction });
  bubble.showInfoWindow();
  expect(run).toHaveBeenCalledWith(showInfoWindowAction, expect.anything());
  kit.close();
});
