import { DI } from '@quorvane/corebits';
import { outOfEnergyAndBuyEnergyForRubyUAScenario } from '#scripts/meta/modules/ua/outOfEnergyAndBuyEnergyForRubyUAScenario';
import { outOfRubyAndBuyRubyUAScenario } from '#scripts/meta/modules/ua/outOfRubyAndBuyRubyUAScenario';
import { outOfRubyAndOpenShopUAScenario } from '#scripts/meta/modules/ua/outOfRubyAndOpenShopUAScenario';

const scenarios = [
  outOfRubyAndOpenShopUAScenario,
  outOfRubyAndBuyRubyUAScenario,
  outOfEnergyAndBuyEnergyForRubyUAScenario,
];

/** User acquisition: each scenario stores its progress under its number, so the order must not change. */
export const UAScenariosConfig = scenarios.map((type, i) =>
  DI.instance(type, { scenarioId: i + 1, storageAdapter: DI.cfg('UAScenarioStorageAdapter') }),
);
