import { orders } from './orders';

export const MusicBarTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     1    1      1     -      - cleaning-tool-6
      1        -     -    -      -     -      - design-food-4
      1        1     1    1      1     -      - repair-lighting-4
      1        1     1    1      1     -      - cleaning-detergent-5
      2        2     3    3      2     1      2 cleaning-tool-8
      1        1     2    2      1     1      1 shop-furniture-6 + shop-furniture-5
      1        1     1    1      1     -      1 shop-storage-5
      1        1     -    -      -     -      - cleaning-tool-5
      1        1     2    2      1     1      1 cabinet-transport-5 + garden-tool-7
      1        -     -    -      -     -      - sewing-curtains-4
      2        2     4    3      2     1      2 cabinet-transport-7
      5        5     5    8      3     3      5 crane-plumbing-7
      1        1     1    1      1     -      - garden-tool-6
      4        4     4    6      2     3      3 shop-storage-6 + shop-furniture-7
      1        1     -    -      -     -      - design-tool-7
      1        1     1    1      1     -      1 toilet-paper-4

  repair-lighting-6 + repair-tool-8 | sewing-curtains-8 + cleaning-tool-6 | shop-storage-5 |
  garden-tool-6 | shop-storage-7 | shop-storage-8 | shop-furniture-8 |
  plant-flower-4 + sewing-curtains-7 | garden-statue-7 | toilet-paper-7 | shop-storage-6 + garden-tool-7 |
  sewing-curtains-8 | cleaning-tool-6 + crane-plumbing-6 | cabinet-transport-9 | repair-lighting-4

  shop-storage-4 + plant-flower-4 | shop-storage-7 | repair-tool-6 | repair-tool-9 | cabinet-transport-5 |
  cleaning-detergent-5 | cabinet-transport-9 | shop-furniture-8 | sewing-curtains-7 | sewing-curtains-6 |
  design-tool-9 | repair-lighting-5 | cabinet-transport-9 | toilet-paper-3 |
  cabinet-transport-4 + pinata-candy-3

  repair-lighting-5 + design-food-6 | toilet-paper-6 |
  design-tool-6 + cleaning-detergent-4 + sewing-curtains-6 | cabinet-transport-5 | shop-storage-4 |
  repair-lighting-6 | toilet-paper-7 | toilet-paper-7 | design-tool-7 + cleaning-detergent-4 |
  crane-plumbing-3 | toilet-paper-2 + sewing-curtains-6 | shop-furniture-6 |
  repair-tool-8 + cabinet-transport-6 | design-tool-9 + toilet-paper-4 + sewing-curtains-6 |
  plant-flower-3

  shop-storage-6 | design-food-6 | crane-plumbing-4 | tree-apple-3 | pinata-candy-5 | cleaning-tool-7 |
  shop-furniture-6 | cleaning-tool-7 | crane-plumbing-4 | cleaning-tool-10 |
  repair-lighting-4 + crane-plumbing-5 | toilet-paper-5 | crane-plumbing-4 | shop-storage-7 | tree-apple-4

  cabinet-transport-6 | garden-statue-5 | toilet-paper-3 | crane-plumbing-5 |
  shop-storage-4 + garden-tool-5 | shop-storage-6 | tree-apple-2 | repair-tool-5 |
  design-food-5 + garden-tool-7 + toilet-paper-5 | design-food-6 | garden-tool-6 | toilet-paper-5 |
  pinata-candy-5 | garden-tool-7 | cleaning-tool-7

  pinata-candy-5 + repair-lighting-4 | cleaning-tool-6 | crane-plumbing-6 | shop-storage-6 |
  plant-flower-2 + toilet-paper-3 | shop-furniture-9 | garden-tool-10 | plant-flower-5 + design-food-5 |
  tree-apple-2 | garden-tool-9 | garden-tool-7 + pinata-candy-4 | cleaning-tool-8 + repair-tool-4 |
  garden-statue-7 | repair-lighting-5 | shop-furniture-6

  shop-storage-8 | shop-storage-8 | garden-tool-7 + repair-tool-7 | garden-tool-10 | sewing-curtains-6 |
  plant-flower-4 | design-food-6 | garden-statue-6 + sewing-curtains-7 | repair-lighting-5 |
  repair-tool-6 | tree-apple-2 | shop-storage-5 | design-tool-10 | cabinet-transport-5 | shop-furniture-5

  sewing-curtains-5 + repair-lighting-5 | sewing-curtains-6 | design-tool-9 |
  plant-flower-5 + sewing-curtains-6 | toilet-paper-3 | shop-furniture-7 | shop-storage-7 |
  design-food-5 + repair-tool-6 | cleaning-detergent-5 + plant-flower-5 + pinata-candy-5 |
  pinata-candy-5 + shop-storage-3 | toilet-paper-7 | tree-apple-3 | shop-furniture-5 |
  tree-apple-2 + toilet-paper-3 | garden-tool-10

  toilet-paper-4 | cleaning-tool-7 | plant-flower-2 + cabinet-transport-7 | garden-tool-6 |
  shop-storage-5 | garden-statue-5 | repair-lighting-4 + repair-tool-4 | toilet-paper-7 | tree-apple-3 |
  toilet-paper-4 | shop-storage-5 | plant-flower-3 | cabinet-transport-8 | shop-furniture-6 |
  repair-lighting-3 + cleaning-tool-9

  toilet-paper-6 | garden-tool-6 | tree-apple-5 | garden-statue-5 | garden-statue-7 | toilet-paper-5 |
  crane-plumbing-6 | cabinet-transport-6 | garden-statue-5 + shop-furniture-5 |
  shop-furniture-5 + plant-flower-4 | design-tool-9 + cabinet-transport-5 | cleaning-tool-8 |
  garden-tool-8 | repair-lighting-7 | design-food-6 + design-tool-9

  design-tool-9 | garden-statue-7 + design-tool-9 | sewing-curtains-6 | shop-storage-5 |
  cleaning-detergent-5 | repair-lighting-7 | shop-furniture-6 | repair-lighting-6 |
  toilet-paper-3 + shop-furniture-6 | repair-tool-8 | garden-tool-7 | repair-tool-8 | cleaning-tool-7 |
  tree-apple-5 | design-tool-10
`);
