import { orders } from './orders';

export const RichladyKitchenTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    -      1     1      1      - crane-plumbing-3
      1        -     -    -      -     -      -      - design-tool-5
      1        1     2    1      1     1      2      1 sewing-curtains-5 + cleaning-tool-6
      1        1     2    1      1     1      1      1 cabinet-transport-6
      3        5     5    5      3     4      4      5 crane-plumbing-5 + garden-tool-6 + plant-flower-5
      1        1     2    1      1     1      1      1 tree-apple-4
      1        1     1    1      1     1      1      1 shop-storage-5
      1        1     1    -      1     -      1      - pinata-candy-3
      1        1     2    1      1     1      1      1 plant-flower-5
      1        1     2    1      1     1      1      1 crane-plumbing-4
      1        1     2    1      1     1      1      1 shop-furniture-6
      1        1     1    -      1     -      1      - cleaning-tool-5
      1        2     3    2      2     2      2      2 toilet-paper-4 + repair-tool-5
      1        1     1    1      1     1      1      1 design-food-6
      1        -     -    -      -     -      -      - garden-statue-3

  toilet-paper-2 | cabinet-transport-6 | shop-storage-4 + design-food-3 + cleaning-detergent-5 |
  plant-flower-2 | cabinet-transport-6 | crane-plumbing-2 | cleaning-tool-6 + crane-plumbing-3 |
  shop-furniture-5 | design-food-4 + tree-apple-3 | tree-apple-2 | crane-plumbing-4 + shop-storage-3 |
  garden-statue-4 | design-tool-9 | crane-plumbing-3 | shop-furniture-6

  garden-tool-6 | pinata-candy-3 | design-tool-7 + shop-furniture-5 | pinata-candy-3 + design-food-4 |
  cleaning-detergent-4 + plant-flower-2 | shop-storage-4 | design-tool-8 | repair-tool-3 | repair-tool-6 |
  shop-storage-2 | plant-flower-3 | cleaning-tool-8 | cabinet-transport-4 | repair-lighting-4 |
  plant-flower-2

  garden-statue-3 | shop-storage-3 | pinata-candy-2 + repair-tool-4 | toilet-paper-5 | crane-plumbing-2 |
  cleaning-detergent-5 + design-tool-8 + sewing-curtains-3 | garden-statue-7 | garden-statue-5 |
  shop-furniture-5 | design-tool-6 | sewing-curtains-8 | repair-lighting-5 |
  design-tool-7 + sewing-curtains-7 | shop-storage-4 | design-tool-6

  sewing-curtains-7 + design-food-5 | design-tool-8 | repair-tool-4 |
  design-tool-8 + cabinet-transport-6 | repair-tool-4 | cabinet-transport-5 | garden-statue-6 |
  design-tool-8 | repair-lighting-4 | toilet-paper-4 | repair-tool-6 | garden-statue-6 |
  shop-storage-4 + garden-statue-4 | repair-tool-3 | shop-furniture-2 + garden-tool-4 + sewing-curtains-4
`);
