import { DI } from '@quorvane/corebits';
import { outOfEnergyAndBuyEnergyForRubyUAScenario } from '../meta/modules/ua/outOfEnergyAndBuyEnergyForRubyUAScenario';
import { outOfRubyAndBuyRubyUAScenario } from '../meta/modules/ua/outOfRubyAndBuyRubyUAScenario';
import { outOfRubyAndOpenShopUAScenario } from '../meta/modules/ua/outOfRubyAndOpenShopUAScenario';

const scenarios = [
  outOfRubyAndOpenShopUAScenario,
  outOfRubyAndBuyRubyUAScenario,
  outOfEnergyAndBuyEnergyForRubyUAScenario,
];

/** Each keeps its progress under its number, so that the order stays. */
export const UAScenariosConfig = scenarios.map((type, i) =>
  DI.instance(type, { scenarioId: i + 1, storageAdapter: DI.cfg('UAScenarioStorageAdapter') }),
);
