import { orders } from './orders';

export const MagicSalonTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     1    1      1     -      - sewing-curtains-6
      1        1     1    1      1     -      - design-food-6
      1        1     2    1      1     2      1 garden-statue-4 + cleaning-detergent-5
      1        2     3    2      1     2      1 tree-apple-4 + garden-tool-6
      1        1     1    1      1     1      1 repair-tool-7
      1        1     -    -      -     -      - cleaning-tool-5
      1        1     1    1      1     -      1 design-tool-9
      5        6     5    8      3     4      5 crane-plumbing-6 + shop-furniture-7 + shop-storage-5
      2        2     3    3      2     1      2 cleaning-tool-8
      5        8     6    8      4     4      7 repair-tool-9 + repair-lighting-6
      2        2     3    3      2     1      2 cabinet-transport-7
      1        1     1    1      1     -      - plant-flower-3
      2        2     3    4      1     2      1 crane-plumbing-5 + toilet-paper-4
      1        1     1    1      1     -      - cabinet-transport-5

  shop-furniture-5 | shop-storage-5 | repair-tool-7 | cleaning-tool-6 | cleaning-detergent-5 |
  pinata-candy-5 | garden-tool-7 + garden-statue-4 + plant-flower-4 | pinata-candy-3 + crane-plumbing-3 |
  cleaning-detergent-5 | repair-lighting-4 | crane-plumbing-7 | toilet-paper-6 | toilet-paper-3 |
  toilet-paper-3 + crane-plumbing-3 | design-food-6

  repair-lighting-4 | garden-statue-7 | toilet-paper-5 | pinata-candy-5 | tree-apple-5 |
  crane-plumbing-7 | repair-lighting-7 | toilet-paper-5 | cabinet-transport-7 | pinata-candy-4 |
  shop-storage-7 | tree-apple-2 | garden-statue-4 + design-tool-7 + design-food-5 | cabinet-transport-9 |
  plant-flower-3

  tree-apple-3 + shop-storage-4 + toilet-paper-5 | sewing-curtains-8 | design-food-6 | crane-plumbing-3 |
  cabinet-transport-4 + design-food-5 + repair-tool-7 | shop-furniture-9 | shop-storage-5 |
  shop-storage-7 | cabinet-transport-7 | garden-tool-6 | design-tool-9 + toilet-paper-5 | plant-flower-3 |
  toilet-paper-4 | design-food-6 + cleaning-tool-6 | repair-lighting-6

  cleaning-tool-7 | shop-furniture-8 | cabinet-transport-7 | repair-tool-5 | cabinet-transport-5 |
  pinata-candy-3 + design-food-5 | shop-storage-7 | toilet-paper-7 | shop-storage-7 | cleaning-tool-10 |
  cleaning-tool-6 | crane-plumbing-6 | toilet-paper-3 | shop-furniture-6 |
  plant-flower-2 + cleaning-tool-7

  cabinet-transport-6 | cabinet-transport-9 | garden-statue-6 + crane-plumbing-3 |
  garden-tool-5 + shop-furniture-8 | shop-furniture-4 + sewing-curtains-7 | cleaning-tool-9 |
  sewing-curtains-7 | pinata-candy-5 | shop-furniture-7 + crane-plumbing-4 | shop-storage-7 |
  design-food-6 | shop-storage-4 | cleaning-detergent-5 | plant-flower-3 | cleaning-tool-10

  cleaning-tool-6 | toilet-paper-6 + plant-flower-4 | tree-apple-4 | repair-lighting-4 | repair-tool-6 |
  toilet-paper-7 | crane-plumbing-6 + cleaning-tool-5 | shop-storage-5 | cleaning-tool-8 |
  cabinet-transport-7 + garden-statue-7 + shop-furniture-6 | shop-storage-6 | crane-plumbing-3 |
  shop-furniture-9 | shop-storage-2 + cleaning-tool-7 + design-tool-8 | crane-plumbing-6

  garden-statue-5 | garden-statue-4 + shop-storage-7 | cabinet-transport-8 + tree-apple-5 |
  cleaning-tool-9 | repair-lighting-6 + cabinet-transport-6 | tree-apple-5 | repair-tool-7 |
  crane-plumbing-6 + cabinet-transport-4 | cabinet-transport-7 | garden-tool-6 + design-tool-8 |
  shop-storage-8 | repair-lighting-4 + plant-flower-2 | repair-tool-5 | shop-furniture-6 |
  repair-lighting-4

  garden-statue-6 | garden-tool-6 + cleaning-tool-8 + crane-plumbing-5 | repair-tool-6 |
  plant-flower-5 + toilet-paper-4 | design-tool-9 | shop-storage-5 | repair-tool-4 + tree-apple-2 |
  garden-tool-9 | cleaning-tool-8 | toilet-paper-4 | garden-tool-9 | garden-statue-5 | repair-tool-5 |
  garden-statue-5 | sewing-curtains-8

  toilet-paper-6 | cleaning-tool-8 + toilet-paper-3 | garden-statue-6 + cleaning-tool-8 + design-tool-7 |
  pinata-candy-4 | repair-lighting-5 | shop-storage-6 | tree-apple-4 | garden-tool-8 + pinata-candy-4 |
  plant-flower-5 | sewing-curtains-6 | garden-statue-7 | design-tool-8 |
  shop-furniture-5 + cleaning-tool-8 | repair-lighting-6 + plant-flower-4 | crane-plumbing-6

  tree-apple-2 | shop-storage-6 | repair-tool-6 + plant-flower-4 |
  shop-furniture-5 + crane-plumbing-5 + repair-lighting-5 | toilet-paper-4 | pinata-candy-5 |
  repair-lighting-7 | repair-lighting-6 + tree-apple-2 | garden-statue-6 |
  plant-flower-3 + cabinet-transport-4 | toilet-paper-4 | shop-storage-7 | cabinet-transport-7 |
  repair-tool-9 | garden-tool-6 + crane-plumbing-2 + toilet-paper-5
`);
