/** The ticket of a pass, and the words that go with it. */
export interface PassLook {
  ticket: string;
  buy: string;
  owned: string;
  row: string;
}

export const GOLDEN: PassLook = {
  ticket: 'passes/ticket',
  buy: 'battlePassBuy',
  owned: 'battlePassOwned',
  row: 'battlePassGoldenRow',
};

export const EMERALD: PassLook = {
  ticket: 'passes/emerald-ticket',
  buy: 'cashDashPassBuy',
  owned: 'cashDashPassOwned',
  row: 'cashDashPassRow',
};
