import { orders } from './orders';

export const BabiesRoomTasksConfig = orders(`
  level pumpkins fruit dice sweets cards cocktail winter order
      1        1     -    -      -     -        -      - design-tool-7
      1        1     -    -      -     -        -      - cleaning-tool-5
      1        1     2    1      1     -        -      1 repair-tool-6
      1        1     2    2      1     1        -      1 garden-statue-5 + cleaning-tool-7
      2        2     3    3      2     2        -      2 tree-apple-5
      5        5     5    7      3     3        -      4 repair-tool-8 + repair-lighting-5
      2        3     4    4      2     2        -      2 garden-tool-8 + shop-furniture-6
      2        3     4    4      2     2        -      2 crane-plumbing-6
      1        1     1    1      1     -        -      - design-tool-8
      5        6     6    8      3     4        4      5 shop-furniture-8 + design-food-6 + shop-storage-6
      1        -     -    -      -     -        -      - design-tool-6
      1        1     2    2      1     1        -      1 garden-tool-7 + garden-statue-5
      1        1     1    1      1     -        -      - cleaning-tool-6
      2        2     3    4      2     2        -      2 cleaning-detergent-5 + cleaning-tool-8
      1        2     3    3      1     2        -      1 plant-flower-5 + design-food-5

  design-tool-9 | plant-flower-4 | tree-apple-2 | crane-plumbing-3 + repair-lighting-5 + repair-tool-6 |
  repair-tool-9 | crane-plumbing-3 | shop-storage-8 | repair-tool-8 | cleaning-tool-6 |
  design-tool-8 + crane-plumbing-4 + pinata-candy-5 | design-tool-10 |
  repair-lighting-7 + plant-flower-2 | crane-plumbing-6 | design-tool-8 | plant-flower-4

  repair-lighting-5 | plant-flower-3 + pinata-candy-4 | design-tool-8 |
  crane-plumbing-3 + repair-lighting-4 | sewing-curtains-6 |
  plant-flower-2 + repair-tool-6 + sewing-curtains-8 | garden-statue-6 | shop-storage-4 |
  crane-plumbing-3 | repair-lighting-6 | sewing-curtains-6 | shop-furniture-9 | garden-statue-6 |
  toilet-paper-5 | crane-plumbing-5

  repair-lighting-4 | cleaning-tool-9 | design-tool-8 | toilet-paper-2 + cleaning-tool-7 |
  sewing-curtains-7 + toilet-paper-3 | crane-plumbing-6 | crane-plumbing-5 + toilet-paper-5 |
  cabinet-transport-5 | crane-plumbing-4 | cabinet-transport-9 | toilet-paper-7 |
  design-tool-7 + repair-lighting-7 | shop-storage-8 | shop-storage-6 + garden-statue-7 | cleaning-tool-8

  tree-apple-5 | garden-tool-5 + crane-plumbing-5 | crane-plumbing-4 | cabinet-transport-7 |
  toilet-paper-5 | garden-tool-6 | design-tool-9 | cleaning-tool-6 |
  shop-storage-6 + cleaning-tool-6 + toilet-paper-2 | design-tool-10 | pinata-candy-3 + cleaning-tool-8 |
  cleaning-tool-8 | shop-storage-7 | garden-tool-9 | plant-flower-4

  tree-apple-5 | shop-storage-6 + cleaning-tool-6 | repair-tool-7 | repair-lighting-6 | toilet-paper-7 |
  shop-furniture-7 | shop-furniture-7 | garden-tool-5 + cabinet-transport-8 |
  repair-tool-8 + shop-furniture-5 | repair-tool-7 | garden-tool-6 | sewing-curtains-8 | garden-statue-5 |
  tree-apple-3 | cleaning-detergent-4 + tree-apple-4 + sewing-curtains-6

  shop-furniture-9 | repair-lighting-4 | repair-tool-5 |
  shop-storage-4 + cabinet-transport-7 + toilet-paper-2 | plant-flower-2 + repair-tool-7 |
  shop-storage-4 | garden-statue-6 | shop-storage-7 | crane-plumbing-6 |
  repair-lighting-3 + cleaning-tool-7 | cleaning-tool-9 + pinata-candy-3 | garden-tool-10 |
  shop-storage-7 | crane-plumbing-4 | shop-furniture-8

  shop-storage-5 + repair-tool-4 | toilet-paper-6 | shop-storage-4 | pinata-candy-4 | plant-flower-3 |
  sewing-curtains-7 | sewing-curtains-8 | plant-flower-3 + pinata-candy-5 | repair-tool-6 |
  design-tool-8 | cleaning-tool-5 + cabinet-transport-8 | repair-tool-4 + plant-flower-4 |
  sewing-curtains-8 + repair-lighting-3 + garden-tool-6 |
  repair-lighting-2 + sewing-curtains-6 + shop-storage-6 | shop-storage-7

  design-tool-8 | repair-lighting-7 + repair-tool-7 | repair-tool-4 + sewing-curtains-6 |
  pinata-candy-4 + tree-apple-3 | plant-flower-5 + shop-furniture-6 | toilet-paper-6 | cleaning-tool-7 |
  tree-apple-2 + toilet-paper-4 + sewing-curtains-8 | cleaning-tool-8 | cleaning-tool-7 + design-food-6 |
  plant-flower-4 | repair-tool-7 | toilet-paper-6 + garden-statue-6 | design-tool-9 | garden-tool-8

  toilet-paper-6 + plant-flower-4 | repair-lighting-5 | cleaning-tool-8 | tree-apple-2 |
  repair-lighting-4 | crane-plumbing-2 + plant-flower-2 | cabinet-transport-7 | shop-storage-8 |
  shop-storage-4 | sewing-curtains-8 | crane-plumbing-5 | repair-lighting-3 + shop-furniture-6 |
  garden-tool-6 | crane-plumbing-7 | repair-lighting-5

  repair-lighting-4 | repair-tool-8 | cleaning-tool-7 + garden-tool-7 + tree-apple-3 |
  cabinet-transport-5 | cleaning-tool-9 | cabinet-transport-6 | cabinet-transport-9 |
  shop-furniture-5 + garden-statue-4 | pinata-candy-4 | design-food-6 | repair-tool-7 + garden-statue-4 |
  sewing-curtains-8 + repair-lighting-2 + design-food-5 | garden-statue-6 | plant-flower-5 |
  cabinet-transport-9

  cabinet-transport-8 | garden-tool-7 + pinata-candy-4 + repair-lighting-4 | shop-furniture-8 |
  repair-tool-9 | cleaning-detergent-4 + garden-statue-7 | toilet-paper-7 | shop-storage-7 |
  crane-plumbing-3 | garden-statue-7 | sewing-curtains-6 | garden-tool-8 | tree-apple-5 |
  sewing-curtains-7 | cleaning-tool-8 + cabinet-transport-4 | garden-tool-9 + repair-lighting-7

  cabinet-transport-8 | repair-tool-8 | tree-apple-5 | design-tool-8 + repair-lighting-7 |
  toilet-paper-6 | crane-plumbing-5 | garden-tool-9 | tree-apple-5 | cleaning-tool-10 | cleaning-tool-10 |
  garden-tool-9 | tree-apple-5 | plant-flower-4 | garden-tool-8 + crane-plumbing-2 | design-food-6

  cabinet-transport-6 | plant-flower-3 + sewing-curtains-5 | repair-tool-7 | plant-flower-4 |
  repair-lighting-3 + pinata-candy-3 | repair-tool-6 | garden-tool-9 | tree-apple-3 | cleaning-tool-10 |
  sewing-curtains-8 | shop-furniture-6 | shop-storage-5 | garden-tool-7 | plant-flower-4 | garden-tool-7

  cleaning-tool-7 + shop-furniture-6 | repair-tool-6 + tree-apple-2 | sewing-curtains-7 | plant-flower-3 |
  plant-flower-4 | pinata-candy-4 | repair-lighting-5 + sewing-curtains-7 + shop-storage-5 |
  crane-plumbing-4 + shop-storage-4 | sewing-curtains-6 | sewing-curtains-6 | shop-storage-7 |
  cleaning-tool-10 | design-tool-7 + cleaning-tool-9 | sewing-curtains-8 + tree-apple-4 |
  cabinet-transport-9
`);
