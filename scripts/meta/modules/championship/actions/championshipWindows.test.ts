import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { errorHook, make, node } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { BaseWindowAction } from '../../../actions/windows/BaseWindowAction';
import { openWindows } from '../../../actions/windows/windows.fixture';
import { label } from '../../../components/helpers/kit.fixture';
import {
  type ChampionshipLeaderboardContent,
  ChampionshipLeaderboardWindowLayoutComponent,
} from '../../../windows/championship/ChampionshipLeaderboardWindowLayoutComponent';
import { ChampionshipListItemComponent } from '../../../windows/championship/ChampionshipListItemComponent';
import { ChampionshipRewardWindowLayoutComponent } from '../../../windows/championship/ChampionshipRewardWindowLayoutComponent';
import { ChampionshipEventGame } from '../../events/event-games/championship/ChampionshipEventGame';
import { ChampionshipReward } from '../../events/event-games/championship/ChampionshipReward';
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

test.each([
  ['a cup for his trophies', 2, 3, 'cup'],
  ['a gift when he has more trophies than there are cups for', 6, 3, 'gift'],
  ['a gift when he has won no trophy', 5, 0, 'gift'],
])('the winner sees %s', (_, owned, won, shown) => {
  const screen = openWindows({ services: { userStorage: { getResource: () => owned } } });
  // The numbers of trophies for which there are cups.
  const icon = make(IconComponent, { _icons: ['5', '6', '7'].map((key) => new KeySpriteFrame(key, null)) });
  const cup = node({ name: 'cup', active: false, components: [icon] });
  const gift = node({ name: 'gift', active: false });
  const layout = make(ChampionshipRewardWindowLayoutComponent, {
    _trophyCupIcon: icon,
    _trophyCupPlaceholder: gift,
  });
  const trophies = { type: resourcesEnum.trophy, amount: won };
  layout.setChampionshipReward(new ChampionshipReward([trophies], resourcesEnum.trophy));
  expect([cup, gift].filter(({ active }) => active).map(({ name }) => name)).toEqual([shown]);
  screen.close();
});

test.each([
  ['while the player reads the rules', false],
  ['if a request that was running before has failed', true],
])('the standings arrive even %s', async (_, isFetching) => {
  const seen: unknown[] = [];
  class Standings extends ChampionshipLeaderboardWindowLayoutComponent {
    override setContent({ loading }: ChampionshipLeaderboardContent): void {
      seen.push(loading);
    }
  }
  const screen = openWindows({ layouts: { content: () => make(Standings) } });
  const answers: (() => void)[] = [];
  const game = {
    isChampionshipFetching: () => isFetching,
    untilFetched: ChampionshipEventGame.prototype.untilFetched,
    syncChampionship: () => new Promise<void>((resolve) => answers.push(resolve)),
    getLeaderboard: () => [{ name: 'Ada' }],
  } as unknown as ChampionshipEventGame;
  const championshipGameResolver = { getGame: () => game };
  await screen.show(
    new ShowChampionshipLeaderboardWindowAction({ ...screen.options, championshipGameResolver }),
  );
  // The rules open on top of the standings.
  await screen.show(new BaseWindowAction(screen.options));
  isFetching = false;
  await vi.waitFor(() => answers[0]!());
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
