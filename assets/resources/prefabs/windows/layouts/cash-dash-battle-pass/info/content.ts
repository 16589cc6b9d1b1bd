import { definePrefab } from '@quorvane/stage';
import { steps } from '#assets/kit/pass/eventPages';

export default definePrefab(() =>
  steps([
    ['resources/cashDashPoint', 'cashDashStepOrders'],
    ['passes/level-reached', 'cashDashStepLevels'],
    ['passes/emerald-ticket', 'cashDashStepRewards'],
  ]),
);
