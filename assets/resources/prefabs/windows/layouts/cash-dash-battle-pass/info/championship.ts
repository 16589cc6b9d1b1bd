import { definePrefab } from '@quorvane/stage';
import { steps } from '#assets/kit/pass/eventPages';

/** Replaces `content` while the championship runs: its cups bring points of the dash, too. */
export default definePrefab(() =>
  steps([
    ['resources/cashDashPoint', 'cashDashStepOrders'],
    ['resources/cup', 'cashDashStepCups'],
    ['passes/emerald-ticket', 'cashDashStepRewards'],
  ]),
);
