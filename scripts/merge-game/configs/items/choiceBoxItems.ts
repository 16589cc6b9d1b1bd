import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { defineLine } from './defineItem';
import type { Weights } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

/** Offers three of its items when it is opened. The player gets one of them. */
interface ChoiceBox {
  line: MergeLine;
  /** Price in the shop, in crystals. */
  buy: number;
  /** Crystals to tear its web. */
  web: number;
  offers: Weights;
}

const boxes: readonly ChoiceBox[] = [
  {
    line: 'choice-chest',
    buy: 30,
    web: 80,
    offers: { 'design-box-1': 33, 'garden-box-1': 33, 'cleaning-box-1': 34 },
  },
  {
    line: 'magic-choice-chest',
    buy: 40,
    web: 90,
    offers: { 'shop-box-1': 33, 'repair-box-1': 33, 'cabinet-1': 34 },
  },
  {
    line: 'choice-item-box',
    buy: 15,
    web: 60,
    offers: {
      'design-tool-6': 19,
      'garden-tool-6': 19,
      'cleaning-tool-5': 17,
      'design-food-3': 11,
      'garden-statue-3': 11,
      'cleaning-detergent-3': 10,
      'plant-flower-3': 7,
      'tree-apple-3': 6,
    },
  },
  {
    line: 'improved-choice-item-box',
    buy: 25,
    web: 65,
    offers: {
      'design-tool-7': 19,
      'garden-tool-7': 19,
      'cleaning-tool-7': 17,
      'design-food-5': 11,
      'garden-statue-5': 11,
      'cleaning-detergent-5': 10,
      'plant-flower-5': 7,
      'tree-apple-4': 6,
    },
  },
  {
    line: 'magic-choice-item-box',
    buy: 20,
    web: 70,
    offers: {
      'shop-furniture-5': 18,
      'repair-tool-5': 17,
      'cabinet-transport-5': 17,
      'crane-plumbing-5': 13,
      'sewing-curtains-4': 8,
      'toilet-paper-4': 7,
      'shop-storage-4': 8,
      'repair-lighting-3': 6,
      'pinata-candy-3': 6,
    },
  },
  {
    line: 'improved-magic-choice-item-box',
    buy: 35,
    web: 80,
    offers: {
      'shop-furniture-6': 18,
      'repair-tool-6': 17,
      'cabinet-transport-6': 17,
      'crane-plumbing-6': 13,
      'sewing-curtains-5': 8,
      'toilet-paper-5': 7,
      'shop-storage-5': 8,
      'repair-lighting-4': 6,
      'pinata-candy-4': 6,
    },
  },
];

export const choiceBoxItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...boxes.map(({ line, buy, web, offers }) => {
    const entities = (Object.entries(offers) as [MergeItemName, number][]).map(([type, probability]) => ({
      type,
      amount: 1,
      probability,
    }));
    return defineLine(line, () => ({ kind: { mysteryBox: { entities } }, buy, web }));
  }),
);
