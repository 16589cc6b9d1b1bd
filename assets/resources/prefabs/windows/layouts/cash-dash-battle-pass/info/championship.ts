import { definePrefab } from '@quorvane/stage';
import { steps } from '../../../../../../kit/pass/eventPages';

export default definePrefab(() =>
  steps([
    ['resources/cashDashPoint', 'cashDashStepOrders'],
    ['resources/cup', 'cashDashStepCups'],
    ['passes/emerald-ticket', 'cashDashStepRewards'],
  ]),
);
