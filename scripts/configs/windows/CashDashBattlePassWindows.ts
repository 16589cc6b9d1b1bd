import { continueFooter, lastRewards, over } from './families';
import type { GameWindow, Part } from './GameWindow';
import { controls, eventButton, layout, seasonFrame, type WindowRows } from './parts';
import { mustBeAnswered } from './templates';

const pass = (path: string, options?: Part) => layout(`cash-dash-battle-pass/${path}`, options);

const reward = (prefab: string) =>
  pass(prefab, {
    resourceLayouts: [
      pass('rewards/resources-layout-1', {
        maxItems: 1,
        resource: pass('rewards/resource', { labelOutlineColor: '#8d2931' }),
      }),
    ],
  });

const main = (content: string, ticket: string): GameWindow => ({
  parent: 'cashDashBattlePass',
  layouts: {
    header: { title: 'cashDashWindowHeader' },
    content: pass(content),
    rewardsContent: pass('scroll-items/content', {
      pointers: pass('scroll-items/pointers'),
      rewards: pass('scroll-items/rewards', {
        defaultReward: reward('rewards/default-reward'),
        extraReward: reward('rewards/extra-reward'),
      }),
      delimiter: pass('scroll-items/delimiter'),
      // The strongbox after the last level.
      safe: pass('scroll-items/safe'),
      ticket: pass(ticket),
    }),
  },
});

const page = (layouts: GameWindow['layouts']): GameWindow => ({
  parent: 'wood',
  ...mustBeAnswered,
  layouts: { header: { title: 'cashDashWindowHeader' }, ...layouts },
});

const ticketCard = pass('window-pack/card', {
  // The window's ribbon already shows the title.
  hideTitle: true,
  layout: pass('window-pack/items-2', {
    // After a purchase, the hidden `animatedItem` itself flies, not a copy. Merge items fly like the rest.
    duplicateAnimatedReward: false,
    alwaysUseResourceAnimation: true,
    item: pass('window-pack/item-default'),
    // Only seen while it flies to the player's things.
    animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
  }),
  buyButton: layout('shop/offer-cards/buy-button-lg'),
  buyButtonStyles: { default: 'green', free: 'blue' },
});

export const CashDashBattlePassWindows = {
  // While the championship runs, the windows with `_CHAMPIONSHIP` replace those without.
  CASH_DASH_BATTLE_PASS_MAIN: main('main/content', 'scroll-items/emerald-ticket'),
  CASH_DASH_BATTLE_PASS_MAIN_CHAMPIONSHIP: main(
    'main/content-championship',
    'scroll-items/emerald-ticket-championship',
  ),
  CASH_DASH_BATTLE_PASS_INFO: page({ content: pass('info/content') }),
  CASH_DASH_BATTLE_PASS_INFO_CHAMPIONSHIP: page({ content: pass('info/championship') }),
  CASH_DASH_BATTLE_PASS_END: { ...over('cashDash', 'cashDashEnd', continueFooter), buttonClose: false },
  CASH_DASH_BATTLE_PASS_END_REWARDS: lastRewards('cashDash'),
  CASH_DASH_BATTLE_PASS_OFFER: {
    parent: 'cashDashBattlePass',
    prefab: seasonFrame('green').prefab,
    width: 1100,
    layouts: {
      header: pass('window-pack/window-header', { title: 'eventmoneydashemeraldticket1Name' }),
      content: layout('shop/layout-one-group', {
        defaultGroup: pass('window-pack/offer-group', {
          header: pass('window-pack/offer-group-header', { label: 'eventPacksTitle' }),
          layout: pass('window-pack/horizontal', {
            defaultCard: ticketCard,
            cards: {
              eventmoneydashemeraldticket1: {
                staticItems: { background: pass('window-pack/background') },
              },
            },
          }),
        }),
      }),
    },
  },
  CASH_DASH_START: page({
    content: layout('cash-dash/cash-dash-start'),
    // Despite its name, it only closes the window.
    footer: controls({ boardGameStart: eventButton('boardGameStart') }),
  }),
} satisfies WindowRows;
