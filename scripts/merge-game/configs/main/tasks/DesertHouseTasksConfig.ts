import { orders } from './orders';

export const DesertHouseTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    -      1     -      -      - cabinet-transport-4
      2        2     4    3      2     2      2      2 shop-storage-6
      3        4     4    5      3     3      3      3 shop-furniture-7 + cabinet-transport-5 + sewing-curtains-6
      1        1     1    -      1     -      -      - design-food-5
      1        1     1    -      1     -      -      - design-tool-7
      1        1     1    -      1     -      -      - sewing-curtains-5
      1        1     1    1      1     -      -      1 repair-tool-5
      2        3     4    4      2     2      2      2 cleaning-tool-5 + repair-tool-7
      1        1     1    1      1     -      -      1 garden-statue-5
      2        2     4    3      2     2      2      2 garden-tool-8 + sewing-curtains-4
      1        1     2    1      1     1      1      1 cabinet-transport-6
      1        2     3    3      2     2      3      2 repair-lighting-5 + cleaning-detergent-5 + garden-statue-4
      2        4     4    4      2     2      3      3 crane-plumbing-6
      1        1     1    -      1     -      -      - cleaning-detergent-4
      2        2     4    3      2     2      2      2 garden-tool-7 + repair-tool-6

  cabinet-transport-4 | shop-furniture-8 | cleaning-tool-6 | repair-lighting-5 | cabinet-transport-6 |
  repair-tool-8 | cleaning-tool-8 | repair-tool-8 | pinata-candy-4 | shop-storage-3 | design-food-5 |
  shop-storage-3 | garden-tool-9 | cabinet-transport-5 | toilet-paper-6

  design-food-6 + garden-tool-8 | design-food-4 + repair-tool-7 |
  garden-statue-5 + shop-storage-4 + tree-apple-3 | pinata-candy-3 | shop-furniture-6 |
  repair-lighting-6 | cleaning-tool-6 | tree-apple-2 | cabinet-transport-7 + shop-storage-2 |
  tree-apple-5 | cleaning-tool-9 | sewing-curtains-8 | cleaning-detergent-4 |
  shop-furniture-7 + cabinet-transport-6 | sewing-curtains-5

  garden-statue-6 | repair-lighting-5 + repair-tool-3 | pinata-candy-3 |
  cabinet-transport-5 + toilet-paper-5 | cabinet-transport-8 | cleaning-detergent-4 |
  sewing-curtains-5 + garden-tool-6 | plant-flower-2 | design-tool-8 | toilet-paper-6 | shop-furniture-6 |
  tree-apple-2 + shop-furniture-6 | crane-plumbing-2 | crane-plumbing-2 | tree-apple-3

  repair-tool-5 | shop-storage-4 | design-tool-10 | sewing-curtains-4 + repair-lighting-2 |
  repair-lighting-3 + plant-flower-2 | cleaning-detergent-5 | cleaning-tool-9 | cabinet-transport-7 |
  repair-lighting-5 | repair-lighting-4 | garden-statue-5 | sewing-curtains-8 + garden-tool-4 |
  cleaning-tool-6 | toilet-paper-5 | cabinet-transport-8

  plant-flower-5 | pinata-candy-3 | sewing-curtains-6 | cabinet-transport-5 | design-tool-7 |
  shop-furniture-5 + design-tool-9 | repair-lighting-7 |
  cleaning-tool-5 + repair-lighting-4 + pinata-candy-2 | repair-tool-6 + shop-furniture-3 |
  toilet-paper-4 + plant-flower-4 | shop-storage-5 | repair-tool-4 | tree-apple-3 | tree-apple-5 |
  tree-apple-3

  repair-tool-5 | repair-lighting-6 | repair-tool-6 | pinata-candy-5 + cleaning-detergent-5 |
  crane-plumbing-5 | design-tool-8 | cabinet-transport-6 | sewing-curtains-7 + cleaning-tool-5 |
  garden-tool-9 | plant-flower-5 | shop-furniture-4 + repair-tool-7 | pinata-candy-4 + garden-statue-6 |
  plant-flower-5 | cabinet-transport-7 + plant-flower-5 | toilet-paper-4

  shop-storage-5 | repair-lighting-5 | repair-tool-7 | cleaning-detergent-4 |
  plant-flower-4 + crane-plumbing-2 | repair-tool-6 + garden-statue-5 | plant-flower-5 |
  sewing-curtains-8 | crane-plumbing-2 | pinata-candy-4 | cleaning-tool-8 | crane-plumbing-4 |
  plant-flower-3 | garden-statue-4 + crane-plumbing-2 | garden-tool-7

  shop-storage-6 | design-food-6 + repair-tool-4 + shop-storage-3 |
  sewing-curtains-7 + repair-lighting-5 | repair-lighting-6 | toilet-paper-2 |
  shop-storage-2 + shop-furniture-3 | design-tool-9 | shop-furniture-6 + repair-tool-6 + toilet-paper-3 |
  tree-apple-2 | cleaning-tool-9 | cleaning-tool-8 | garden-tool-7 | shop-furniture-8 |
  toilet-paper-2 + design-food-4 | shop-storage-6
`);
