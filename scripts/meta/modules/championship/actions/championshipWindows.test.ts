import { errorHook, make } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import { BaseWindowAction } from '../../../actions/windows/BaseWindowAction';
import { openWindows } from '../../../actions/windows/windows.fixture';
import { label } from '../../../components/helpers/kit.fixture';
import {
  type ChampionshipLeaderboardContent,
  ChampionshipLeaderboardWindowLayoutComponent,
} from '../../../windows/championship/ChampionshipLeaderboardWindowLayoutComponent';
import { ChampionshipListItemComponent } from '../../../windows/championship/ChampionshipListItemComponent';
import { ChampionshipRewardWindowLayoutComponent } from '../../../windows/championship/ChampionshipRewardWindowLayoutComponent';
import type { ChampionshipEventGame } from '../../events/event-games/championship/ChampionshipEventGame';
import { DEFAULT_NAME } from '../adapters/AppChampionshipAdapter';
import {
  ShowChampionshipLeaderboardWindowAction,
  ShowChampionshipRewardWindowAction,
} from './championshipWindows';

class Prize extends ChampionshipRewardWindowLayoutComponent {
  override setChampionshipReward(): void {}
  override getRewardNodes() {
    return [];
  }
}

test('when the service can’t be reached, the prize window closes and the prize is put off', async () => {
  const faults: string[] = [];
  const stop = errorHook.on((error) => faults.push(String(error)));
  const screen = openWindows({ layouts: { content: () => make(Prize) } });
  const putOffFinish = vi.fn();
  const game = {
    getCurrentUserFinalResult: () => ({ reward: { toAnimatedReward: () => [] } }),
    putOffFinish,
  } as unknown as ChampionshipEventGame;
  const { CALLER_RECEIVE } = ShowChampionshipRewardWindowAction;
  screen.plays['confirm'] = () => Promise.reject(new Error('offline'));
  await screen.show(
    new ShowChampionshipRewardWindowAction({
      ...screen.options,
      handleEventClose: false,
      caller: screen.callerOf([CALLER_RECEIVE, 'confirm']),
      eventGameResolver: { getGame: () => game },
    }),
  );
  await screen.emit(ChampionshipRewardWindowLayoutComponent.EVENT_RECEIVE_CLICK);
  expect([screen.isOpen, screen.ran, putOffFinish.mock.calls]).toEqual([
    false,
    ['confirm', 'showConnectionErrorWindow'],
    [[]],
  ]);
  expect(faults).toEqual(['Error: offline']);
  stop();
  screen.close();
});

test('the standings arrive even while the player reads the rules', async () => {
  const seen: unknown[] = [];
  class Standings extends ChampionshipLeaderboardWindowLayoutComponent {
    override setContent({ loading }: ChampionshipLeaderboardContent): void {
      seen.push(loading);
    }
  }
  const screen = openWindows({ layouts: { content: () => make(Standings) } });
  const answers: (() => void)[] = [];
  const game = {
    isChampionshipFetching: () => false,
    syncChampionship: () => new Promise<void>((resolve) => answers.push(resolve)),
    getLeaderboard: () => [{ name: 'Ada' }],
  } as unknown as ChampionshipEventGame;
  const championshipGameResolver = { getGame: () => game };
  await screen.show(
    new ShowChampionshipLeaderboardWindowAction({ ...screen.options, championshipGameResolver }),
  );
  // The rules open on top of the standings.
  await screen.show(new BaseWindowAction(screen.options));
  answers[0]!();
  await screen.stage.play(0.1);
  expect(seen).toEqual([true, false]);
  screen.close();
});

test('a player without a name is called nameless in the language of the reader', () => {
  const _nameLabel = label();
  const row = make(ChampionshipListItemComponent, { _nameLabel });
  const texts = [DEFAULT_NAME, 'Ada'].map((name) => {
    row.setContent({ name });
    return _nameLabel.text;
  });
  expect(texts).toEqual(['namelessPlayer', 'Ada']);
});
