import type { TextKey } from '#assets/locales/TextKey';

/** The look of a pass's ticket, and the words that go with it. */
export interface PassLook {
  ticket: string;
  buy: TextKey;
  owned: TextKey;
  /** Names the row of rewards that only owners of the pass get. */
  row: TextKey;
  /** Says that safes are only for owners of the pass. */
  safes: TextKey;
}

export const GOLDEN: PassLook = {
  ticket: 'passes/ticket',
  buy: 'battlePassBuy',
  owned: 'battlePassOwned',
  row: 'battlePassGoldenRow',
  safes: 'battlePassSafeLocked',
};

/** Not golden by name: the season's pass, whose ticket is another one, may run at the same time. */
export const BOARD_GAME: PassLook = {
  ticket: 'passes/ticket',
  buy: 'boardGamePassBuy',
  owned: 'boardGamePassOwned',
  row: 'boardGamePassTitle',
  safes: 'boardGamePassSafes',
};

export const EMERALD: PassLook = {
  ticket: 'passes/emerald-ticket',
  buy: 'cashDashPassBuy',
  owned: 'cashDashPassOwned',
  row: 'cashDashPassRow',
  safes: 'cashDashSafeLocked',
};
