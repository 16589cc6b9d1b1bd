import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { defineLine, during } from '../items/defineItem';
import type { ItemTable } from '../items/ItemDefinition';

const { cashDashPoint } = resourcesEnum;

/** Money or cups that also bring the same amount of event points. `amounts` are listed by level. */
const earning = (line: 'money' | 'cup', amounts: readonly number[]) =>
  defineLine(line, (level) => {
    const amount = amounts[level - 1];
    return {
      kind: {
        resource: {
          resourcesList: {
            [line]: { type: resourcesEnum[line], amount },
            cashDashPoint: { type: cashDashPoint, amount },
          },
        },
      },
    };
  });

export const CashDashEventEntitiesConfig: ItemTable = during('cashDash', {
  ...earning('money', [1, 3, 7, 15, 31, 63]),
  ...earning('cup', [2, 5, 12, 27, 58]),
});
