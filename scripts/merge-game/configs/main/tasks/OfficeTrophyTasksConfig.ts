import { orders } from './orders';

export const OfficeTrophyTasksConfig = orders(`
  repair-tool-4 + design-food-3 | garden-tool-3 + shop-furniture-5 + design-food-3 | shop-storage-3 |
  repair-tool-5 | shop-furniture-3 | repair-tool-5 + garden-tool-4 | design-food-4 |
  cleaning-detergent-5 | sewing-curtains-4 | garden-tool-4 | repair-lighting-2 + cleaning-detergent-4 |
  design-food-4 | cleaning-tool-5 + pinata-candy-2 | cleaning-detergent-3 | design-food-6

  sewing-curtains-6 | sewing-curtains-7 | toilet-paper-2 + shop-storage-4 |
  shop-furniture-3 + garden-tool-6 | shop-storage-3 | crane-plumbing-3 |
  shop-storage-2 + cleaning-detergent-5 | cleaning-detergent-3 + repair-lighting-4 | garden-statue-6 |
  shop-storage-4 + repair-lighting-2 | repair-tool-5 |
  cleaning-detergent-5 + sewing-curtains-5 + cleaning-tool-3 | cabinet-transport-3 |
  cleaning-tool-3 + shop-storage-4 + garden-tool-3 | cleaning-tool-4

  design-tool-6 | design-food-4 + tree-apple-3 | cabinet-transport-5 | garden-statue-5 |
  cleaning-detergent-2 + cleaning-tool-2 + shop-furniture-4 | pinata-candy-4 | shop-furniture-6 |
  repair-tool-4 + design-food-5 | tree-apple-2 | crane-plumbing-3 | plant-flower-4 |
  shop-storage-2 + sewing-curtains-5 | garden-tool-6 | garden-tool-5 | shop-storage-4

  cleaning-tool-3 + design-tool-6 | cleaning-tool-6 | sewing-curtains-4 | garden-tool-6 |
  cabinet-transport-3 | toilet-paper-3 | design-tool-8 + garden-tool-4 | tree-apple-4 | shop-storage-3 |
  crane-plumbing-2 | toilet-paper-4 | design-food-3 + garden-tool-5 | cleaning-detergent-3 |
  tree-apple-3 | cleaning-tool-2 + design-tool-7 + repair-tool-3
`);
