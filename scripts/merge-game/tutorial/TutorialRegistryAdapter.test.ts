import { expect, test } from 'vitest';
import { openPlayer } from '../player.fixture';
import {
  BoardEventGameTutorialRegistryAdapter,
  MergeTutorialRegistryAdapter,
} from './TutorialRegistryAdapter';

test('each board knows the tutorials that were completed on it', async () => {
  const { userStorage } = await openPlayer();
  const board = new MergeTutorialRegistryAdapter();
  const event = new BoardEventGameTutorialRegistryAdapter({ getCompletedTutorials: () => ['dice'] });
  expect(board.getCompletedTutorials()).toEqual([]);
  userStorage.addMergeCompletedTutorial('start');
  expect([board.getCompletedTutorials(), event.getCompletedTutorials()]).toEqual([['start'], ['dice']]);
});
