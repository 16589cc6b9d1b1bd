import { orders } from './orders';

export const RavaduTrophyRoomTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     -    -      1     -      -      - design-tool-3 + design-tool-7
      4        3     4    6      2     2      3      3 shop-storage-7
      1        1     1    1      1     -      -      - cleaning-detergent-5
      1        1     1    1      1     -      -      - cleaning-tool-6
      5        5     5    8      3     3      3      5 repair-tool-7 + garden-tool-9
      1        1     1    1      1     -      -      - design-food-6 + design-food-2
      4        4     4    6      3     3      3      4 toilet-paper-5 + crane-plumbing-6
      1        1     1    1      1     -      -      1 cabinet-transport-5
      2        2     3    3      2     1      2      2 cabinet-transport-7 + pinata-candy-2
      2        2     3    3      2     1      1      2 garden-statue-7
      1        1     2    1      1     -      -      - shop-furniture-6
      3        4     4    5      2     3      3      3 repair-tool-4 + toilet-paper-6
      1        1     2    1      1     -      -      1 sewing-curtains-7
      1        1     1    1      1     -      -      1 repair-lighting-5
      1        -     -    -      -     -      -      - cleaning-detergent-3

  pinata-candy-4 + plant-flower-2 + cleaning-tool-8 | repair-lighting-4 | design-tool-9 |
  cabinet-transport-6 + garden-tool-6 | cabinet-transport-6 | cabinet-transport-5 |
  tree-apple-3 + repair-lighting-4 | crane-plumbing-5 | sewing-curtains-8 | plant-flower-3 |
  toilet-paper-5 | pinata-candy-5 + design-tool-10 | design-tool-9 | design-tool-10 | repair-lighting-6

  cabinet-transport-8 | toilet-paper-3 | cabinet-transport-5 + plant-flower-4 | garden-statue-5 |
  repair-tool-9 | cleaning-tool-5 + plant-flower-4 | shop-storage-6 | shop-furniture-7 | design-tool-8 |
  repair-tool-4 + cabinet-transport-6 | garden-statue-5 | crane-plumbing-5 | toilet-paper-4 |
  shop-furniture-6 + garden-tool-5 | cleaning-detergent-5

  cleaning-tool-8 | design-tool-8 | repair-lighting-5 + cleaning-tool-7 + shop-furniture-4 |
  shop-storage-8 | cleaning-tool-9 | tree-apple-2 | shop-storage-6 + toilet-paper-3 |
  shop-storage-3 + toilet-paper-2 | toilet-paper-5 + sewing-curtains-6 | shop-storage-8 |
  garden-statue-7 | garden-tool-9 | toilet-paper-6 | garden-tool-8 |
  plant-flower-2 + toilet-paper-2 + garden-tool-6

  tree-apple-2 + pinata-candy-2 + shop-furniture-5 | repair-lighting-7 + garden-statue-6 |
  toilet-paper-6 | shop-furniture-5 | repair-tool-5 + cabinet-transport-6 | toilet-paper-7 |
  shop-storage-7 | shop-storage-4 + pinata-candy-5 | crane-plumbing-3 | pinata-candy-4 |
  garden-tool-6 + tree-apple-5 | shop-furniture-6 | toilet-paper-4 | toilet-paper-4 | repair-lighting-7

  shop-furniture-4 + cleaning-tool-8 + cabinet-transport-5 | toilet-paper-5 | cabinet-transport-7 |
  repair-lighting-5 | design-tool-10 + pinata-candy-4 | repair-lighting-4 | shop-furniture-8 |
  cleaning-tool-6 | crane-plumbing-4 + garden-statue-7 | tree-apple-5 | repair-tool-7 + crane-plumbing-5 |
  cabinet-transport-7 | crane-plumbing-6 | repair-tool-8 | cleaning-tool-5 + tree-apple-2 + design-tool-8

  crane-plumbing-4 + shop-furniture-8 | toilet-paper-6 | repair-lighting-4 + repair-tool-6 |
  cleaning-tool-8 | repair-tool-5 | toilet-paper-5 + cabinet-transport-7 | tree-apple-2 + garden-tool-7 |
  cleaning-tool-6 | repair-lighting-5 | garden-tool-6 | shop-furniture-6 + shop-storage-3 | tree-apple-4 |
  toilet-paper-4 | shop-storage-5 | design-food-5 + repair-lighting-3 + shop-storage-2

  toilet-paper-7 | garden-statue-7 | tree-apple-4 | toilet-paper-6 | plant-flower-3 | shop-storage-7 |
  repair-lighting-4 | cleaning-tool-7 | toilet-paper-3 | cleaning-tool-7 |
  pinata-candy-4 + sewing-curtains-5 | sewing-curtains-8 | toilet-paper-7 | cleaning-detergent-5 |
  garden-tool-7

  sewing-curtains-8 | cabinet-transport-5 + toilet-paper-5 | cleaning-detergent-5 | garden-statue-6 |
  shop-storage-8 | plant-flower-4 | garden-tool-6 | toilet-paper-4 | garden-tool-7 | garden-tool-7 |
  cabinet-transport-9 | shop-furniture-9 | garden-statue-7 | design-tool-10 |
  repair-lighting-7 + toilet-paper-3

  toilet-paper-6 | toilet-paper-6 | sewing-curtains-8 | repair-lighting-4 | shop-storage-5 |
  plant-flower-3 + toilet-paper-6 | cabinet-transport-9 | repair-lighting-5 |
  plant-flower-4 + design-tool-8 + cleaning-tool-5 | crane-plumbing-2 + repair-lighting-7 |
  design-food-6 + cleaning-tool-8 + shop-storage-5 | shop-storage-4 + cabinet-transport-5 |
  garden-tool-6 + cabinet-transport-6 | cabinet-transport-6 | design-tool-10 + shop-storage-5

  pinata-candy-4 | garden-statue-7 | crane-plumbing-3 + design-tool-9 | garden-statue-5 |
  cleaning-tool-6 + design-food-6 | sewing-curtains-6 | cleaning-tool-6 | repair-tool-7 |
  crane-plumbing-3 | sewing-curtains-8 | cleaning-detergent-5 + plant-flower-2 | repair-tool-8 |
  repair-tool-9 | tree-apple-3 + crane-plumbing-4 + garden-tool-6 | repair-lighting-7

  repair-tool-9 | repair-lighting-8 | design-tool-9 + cabinet-transport-4 + crane-plumbing-3 |
  design-food-6 | toilet-paper-3 + cabinet-transport-7 | tree-apple-4 | repair-tool-9 | cleaning-tool-6 |
  garden-tool-6 + repair-tool-4 | pinata-candy-5 + crane-plumbing-2 | repair-lighting-8 |
  toilet-paper-6 + garden-statue-4 | cabinet-transport-6 | design-food-5 + cleaning-detergent-4 |
  repair-lighting-6

  toilet-paper-5 | shop-storage-6 | design-tool-9 | toilet-paper-3 + repair-lighting-5 |
  garden-tool-6 + pinata-candy-3 | crane-plumbing-4 + sewing-curtains-7 | repair-lighting-8 |
  garden-statue-7 + cleaning-tool-9 | tree-apple-3 | repair-tool-8 | crane-plumbing-5 |
  plant-flower-5 + cleaning-tool-5 | plant-flower-5 | shop-storage-6 | cabinet-transport-5

  shop-furniture-8 | toilet-paper-4 | shop-storage-6 | shop-furniture-7 |
  design-food-5 + cleaning-tool-9 | shop-furniture-5 + crane-plumbing-3 |
  crane-plumbing-5 + cleaning-tool-5 | toilet-paper-4 | sewing-curtains-5 + shop-storage-5 |
  cleaning-tool-9 + garden-tool-8 | tree-apple-5 | design-food-6 | cleaning-tool-8 |
  repair-tool-6 + garden-statue-4 | cleaning-detergent-5
`);
