import { layout, type WindowRows } from './parts';

export const GameBirthdayWindow = {
  GAME_BIRTHDAY: {
    parent: 'fullscreenWithHeader',
    buttonClose: false,
    layouts: {
      header: { title: 'hmHBGiftTitle' },
      content: layout('game-birthday/content', {
        letterContent: 'hmHBGiftContent',
        rewardSpacing: 32,
        // The place of a reward in the row. `item` shows the reward.
        rewardTarget: layout('game-birthday/window-pack/reward-target', { size: 128 }),
        item: layout('game-birthday/window-pack/item'),
      }),
    },
  },
} satisfies WindowRows;
