import { orders } from './orders';

export const WilliamKitchenTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    -      1     -      -      - garden-statue-4
      1        1     1    1      1     -      1      1 sewing-curtains-5 + cleaning-detergent-5
      1        1     -    -      -     -      -      - design-tool-7
      1        1     -    -      -     -      -      - cleaning-tool-5
      1        1     1    1      1     -      1      1 repair-tool-4 + design-food-6
      1        1     1    1      1     -      -      1 shop-storage-5
      1        1     -    -      -     -      -      - design-food-5
      2        2     3    3      1     2      2      1 repair-lighting-5 + garden-tool-7
      1        1     -    -      -     -      -      - shop-furniture-4
      2        2     4    4      2     2      3      2 cabinet-transport-6 + shop-furniture-6 + repair-tool-5
      5        8     6    8      4     4      4      8 crane-plumbing-8
      2        2     3    3      2     2      2      2 tree-apple-5
      1        1     2    2      1     1      1      1 plant-flower-5
      1        1     2    2      1     1      1      1 design-tool-9 + garden-tool-6
      1        1     1    1      1     -      -      - cabinet-transport-5

  cabinet-transport-5 | shop-furniture-6 + sewing-curtains-6 | shop-storage-7 |
  cleaning-detergent-4 + plant-flower-4 | crane-plumbing-3 | garden-tool-6 + garden-statue-7 |
  design-tool-9 | pinata-candy-4 | shop-furniture-6 + crane-plumbing-5 | repair-tool-8 + tree-apple-5 |
  cabinet-transport-5 | cleaning-tool-7 | sewing-curtains-6 | design-tool-8 | cabinet-transport-9

  shop-storage-7 | shop-storage-7 | shop-storage-7 | plant-flower-2 + garden-tool-5 | garden-statue-5 |
  repair-lighting-4 | tree-apple-5 | toilet-paper-4 | plant-flower-5 + toilet-paper-4 | toilet-paper-7 |
  design-food-6 | repair-lighting-6 + design-tool-8 | cabinet-transport-7 |
  design-tool-7 + cabinet-transport-7 | garden-tool-10

  shop-storage-7 | crane-plumbing-2 + sewing-curtains-5 | cleaning-tool-8 | pinata-candy-5 |
  sewing-curtains-8 + design-tool-9 | cleaning-tool-7 | cleaning-tool-6 | cleaning-tool-8 |
  toilet-paper-6 | shop-storage-5 | repair-tool-6 | shop-storage-7 |
  shop-storage-3 + cabinet-transport-7 | shop-storage-3 + tree-apple-3 + cabinet-transport-5 |
  repair-lighting-7 + design-tool-7

  repair-lighting-4 | tree-apple-3 + pinata-candy-4 | toilet-paper-4 |
  crane-plumbing-4 + sewing-curtains-5 | shop-storage-6 + garden-statue-5 | shop-furniture-5 |
  toilet-paper-6 + sewing-curtains-5 | repair-tool-7 | garden-tool-8 | cabinet-transport-8 |
  design-tool-9 | crane-plumbing-7 | cabinet-transport-8 | design-food-6 | repair-lighting-6

  garden-statue-7 | shop-furniture-4 + shop-storage-4 | garden-statue-7 | repair-tool-6 | shop-storage-6 |
  shop-storage-5 | cabinet-transport-8 | design-food-6 | tree-apple-5 | cleaning-detergent-5 |
  tree-apple-3 | pinata-candy-4 | crane-plumbing-6 | design-food-6 + plant-flower-5 | plant-flower-3

  garden-statue-6 | plant-flower-5 | toilet-paper-2 + repair-tool-7 + sewing-curtains-7 |
  sewing-curtains-6 | shop-storage-4 | garden-tool-8 | repair-tool-6 | repair-lighting-6 |
  toilet-paper-3 | toilet-paper-3 + cabinet-transport-4 | garden-tool-7 | repair-tool-9 | shop-storage-5 |
  repair-tool-7 | cleaning-tool-8 + sewing-curtains-8

  plant-flower-3 + sewing-curtains-7 | pinata-candy-5 | garden-tool-8 |
  garden-tool-7 + cleaning-detergent-5 | sewing-curtains-7 | tree-apple-2 |
  design-food-5 + cleaning-tool-6 | crane-plumbing-6 |
  repair-tool-5 + toilet-paper-3 + sewing-curtains-8 | cleaning-detergent-4 + sewing-curtains-6 |
  repair-lighting-4 | design-tool-8 | pinata-candy-4 | repair-tool-9 | garden-statue-6

  toilet-paper-3 | toilet-paper-4 | design-food-6 + cabinet-transport-6 |
  sewing-curtains-5 + cleaning-tool-7 + design-tool-8 | cleaning-tool-7 | toilet-paper-5 |
  shop-furniture-6 | garden-tool-7 + repair-lighting-5 | crane-plumbing-2 + shop-storage-5 |
  cabinet-transport-5 | toilet-paper-6 | repair-lighting-7 | sewing-curtains-7 + design-food-6 |
  toilet-paper-4 | plant-flower-3 + garden-tool-5

  cleaning-tool-8 | toilet-paper-3 + cabinet-transport-6 | cabinet-transport-6 | repair-lighting-7 |
  toilet-paper-6 | garden-tool-7 | repair-tool-6 + shop-furniture-8 | crane-plumbing-6 |
  shop-storage-6 + crane-plumbing-5 | plant-flower-5 | shop-furniture-6 | cleaning-tool-9 |
  pinata-candy-4 + shop-furniture-7 | cleaning-detergent-5 | plant-flower-4

  tree-apple-3 | cabinet-transport-6 | garden-statue-7 | tree-apple-2 | cleaning-detergent-5 |
  design-tool-8 + crane-plumbing-4 | shop-storage-4 | cleaning-detergent-5 + plant-flower-4 |
  repair-tool-7 + crane-plumbing-6 | repair-tool-9 | tree-apple-5 | tree-apple-3 |
  cleaning-detergent-5 + cleaning-tool-7 | sewing-curtains-6 + shop-furniture-8 | repair-tool-5

  garden-tool-10 | shop-storage-6 | cabinet-transport-5 | plant-flower-5 | shop-storage-6 |
  toilet-paper-7 | toilet-paper-7 | cleaning-tool-7 |
  repair-tool-6 + garden-tool-5 + cleaning-detergent-5 | repair-tool-9 | repair-tool-8 | design-tool-9 |
  cleaning-tool-8 | toilet-paper-5 | crane-plumbing-6
`);
