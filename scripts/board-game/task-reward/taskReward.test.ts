import { make } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openWindows } from '#scripts/meta/actions/windows/windows.fixture';
import { BoardGameTaskRewardsWindowLayoutComponent } from './BoardGameTaskRewardsWindowLayoutComponent';
import { ShowBoardGameTaskRewardsWindowAction } from './ShowBoardGameTaskRewardsWindowAction';

// Otherwise the board, which waits for the mark, would pay once more.
test('the reward for a building is marked as paid, whatever action pays it', async () => {
  const screen = openWindows({ layouts: { content: () => make(BoardGameTaskRewardsWindowLayoutComponent) } });
  await screen.show(
    new ShowBoardGameTaskRewardsWindowAction({
      ...screen.options,
      reward: [{ type: resourcesEnum.crystal, amount: 5 }],
      onPaid: () => screen.ran.push('marked'),
      caller: screen.callerOf([ShowBoardGameTaskRewardsWindowAction.CALLER_REWARD, 'pay']),
    }),
  );
  void screen.window.events.emit('giveReward');
  await screen.stage.play(1);
  expect(screen.ran).toEqual(['pay', 'marked']);
  screen.close();
});
