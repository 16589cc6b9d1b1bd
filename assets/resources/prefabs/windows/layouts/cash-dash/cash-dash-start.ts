import { definePrefab } from '@quorvane/stage';
import { steps } from '#assets/kit/pass/eventPages';

/** Explains the event when it starts. Only the button below closes it, not a tap on the page. */
export default definePrefab(() =>
  steps(
    [
      ['resources/cashDashPoint', 'cashDashStepOrders'],
      ['passes/level-reached', 'cashDashStepLevels'],
      ['passes/emerald-ticket', 'cashDashStepRewards'],
    ],
    false,
  ),
);
