import { orders } from './orders';

export const MakeupRoomTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     -    -      -     -      -      - cleaning-tool-5
      1        1     1    1      1     -      -      - garden-statue-5
      1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-4
      1        1     1    1      1     -      -      - garden-tool-6
      1        -     -    -      -     -      -      - design-tool-5
      1        1     1    1      1     -      -      - garden-statue-4 + garden-tool-5
      1        1     1    1      1     -      -      - repair-tool-5
      1        1     -    -      -     -      -      - design-food-4 + design-tool-6
      1        1     2    1      1     -      -      1 cabinet-transport-6
      1        1     2    2      1     1      1      1 crane-plumbing-5
      1        -     -    -      -     -      -      - sewing-curtains-4
      1        1     -    -      -     -      -      - repair-lighting-3
      2        2     4    4      2     2      3      2 repair-tool-6 + cleaning-tool-6 + garden-tool-7
      1        1     -    -      -     -      -      - pinata-candy-3
      1        1     1    1      1     -      -      - cabinet-transport-5
      1        1     2    2      1     1      1      1 cleaning-detergent-5 + shop-furniture-6
      1        1     1    -      1     -      -      - repair-tool-4
      1        1     2    2      1     1      1      1 cleaning-detergent-4 + cleaning-tool-7
  tree-apple-4 | toilet-paper-6 extra | plant-flower-5 extra | plant-flower-4 |
  tree-apple-4 + toilet-paper-4 extra | tree-apple-4 extra | toilet-paper-6 + plant-flower-5 |
  design-food-4 | tree-apple-4 + toilet-paper-4 + garden-statue-3 | design-tool-4 | design-food-6 |
  design-tool-6 | garden-statue-5 + design-tool-5 | plant-flower-4 | cleaning-detergent-5 |
  toilet-paper-4 | tree-apple-4 | toilet-paper-5 + plant-flower-4 | design-tool-4 | tree-apple-4 |
  toilet-paper-4 | tree-apple-4 | plant-flower-4 | design-tool-5 | toilet-paper-4 |
  tree-apple-4 + plant-flower-5 | garden-statue-4 | design-food-5 + design-tool-5 | plant-flower-4 |
  garden-statue-5 |
  garden-tool-7 | tree-apple-4 | toilet-paper-5 | cleaning-tool-5 |
  garden-tool-6 + tree-apple-4 + design-tool-3 | cleaning-tool-5 | toilet-paper-6 + tree-apple-4 |
  garden-tool-4 | design-tool-5 + toilet-paper-4 | tree-apple-4 | garden-statue-6 + garden-tool-7 |
  plant-flower-4 | plant-flower-4 + cleaning-tool-4 + toilet-paper-3 | plant-flower-4 | garden-statue-5

  garden-tool-7 | plant-flower-5 + tree-apple-4 | tree-apple-4 + garden-tool-5 | plant-flower-4 |
  tree-apple-4 + plant-flower-4 | garden-tool-4 | toilet-paper-5 + tree-apple-4 + cleaning-tool-5 |
  cleaning-detergent-4 | toilet-paper-4 + plant-flower-4 + cleaning-tool-3 | design-tool-4 |
  toilet-paper-6 + cleaning-tool-6 | cleaning-detergent-4 | garden-statue-5 | garden-tool-6 | design-tool-5

  garden-tool-5 | tree-apple-4 + plant-flower-5 | cleaning-tool-5 + toilet-paper-4 | tree-apple-4 |
  tree-apple-4 + garden-tool-4 | design-food-4 | cleaning-tool-7 | cleaning-detergent-5 | toilet-paper-5 |
  toilet-paper-4 | tree-apple-4 + plant-flower-5 + garden-tool-4 | toilet-paper-4 | cleaning-detergent-5 |
  cleaning-tool-5 | plant-flower-4 + design-food-4 + design-tool-3

  crane-plumbing-4 | tree-apple-4 | toilet-paper-5 | shop-storage-4 | crane-plumbing-5 | tree-apple-4 |
  toilet-paper-6 + cleaning-tool-5 | crane-plumbing-4 | tree-apple-4 + toilet-paper-4 | plant-flower-4 |
  cleaning-tool-6 + tree-apple-4 | crane-plumbing-4 |
  cleaning-detergent-4 + shop-storage-4 + toilet-paper-3 | garden-tool-4 |
  cleaning-detergent-5 + cleaning-tool-5

  tree-apple-4 | toilet-paper-6 + cleaning-tool-5 | crane-plumbing-5 | tree-apple-4 |
  toilet-paper-5 + tree-apple-4 | cleaning-tool-4 | garden-statue-5 + garden-tool-5 + tree-apple-4 |
  garden-tool-5 | plant-flower-5 + garden-tool-4 | crane-plumbing-4 | shop-furniture-6 + plant-flower-5 |
  garden-tool-6 | garden-statue-5 | shop-storage-4 | plant-flower-5

  garden-tool-5 | tree-apple-4 + crane-plumbing-5 | tree-apple-4 + shop-furniture-4 | garden-tool-4 |
  crane-plumbing-5 + tree-apple-4 | shop-storage-4 | toilet-paper-6 + cleaning-tool-6 |
  cleaning-detergent-4 | tree-apple-4 + toilet-paper-4 + cleaning-tool-3 | cleaning-detergent-4 |
  shop-furniture-5 + garden-tool-5 + cleaning-tool-4 | toilet-paper-4 | shop-storage-5 + shop-furniture-5 |
  cleaning-tool-5 | crane-plumbing-5 + toilet-paper-4

  shop-furniture-4 | cleaning-tool-6 + cleaning-detergent-5 | toilet-paper-5 | shop-furniture-4 |
  cleaning-tool-5 | repair-lighting-4 | toilet-paper-6 + repair-tool-5 | cleaning-tool-4 |
  shop-furniture-5 + crane-plumbing-4 | cleaning-detergent-4 | toilet-paper-6 + cleaning-tool-5 |
  crane-plumbing-4 | repair-lighting-5 | repair-tool-5 | shop-storage-5

  shop-furniture-5 | crane-plumbing-5 + cleaning-tool-5 + repair-tool-4 |
  shop-furniture-5 + crane-plumbing-4 | cleaning-detergent-4 | repair-tool-5 + shop-furniture-4 |
  repair-lighting-4 | toilet-paper-6 + cleaning-tool-6 | cleaning-detergent-4 | repair-tool-5 |
  cleaning-tool-5 | toilet-paper-6 + cleaning-detergent-5 | cleaning-tool-5 |
  crane-plumbing-5 + toilet-paper-4 | repair-lighting-4 | shop-storage-5

  cleaning-tool-5 | shop-furniture-6 + toilet-paper-5 |
  crane-plumbing-4 + cleaning-tool-5 + shop-furniture-3 | repair-tool-4 | crane-plumbing-5 |
  shop-furniture-4 | cleaning-tool-6 + cleaning-detergent-5 | toilet-paper-4 |
  crane-plumbing-4 + repair-tool-4 + shop-furniture-3 | toilet-paper-4 | shop-storage-6 | crane-plumbing-4 |
  repair-lighting-5 + repair-tool-5 | cleaning-detergent-4 | toilet-paper-5

  shop-furniture-7 | pinata-candy-5 + crane-plumbing-5 | sewing-curtains-5 + shop-furniture-5 |
  pinata-candy-4 | crane-plumbing-5 + repair-tool-4 | shop-furniture-5 | sewing-curtains-6 |
  pinata-candy-4 | crane-plumbing-5 + cabinet-transport-4 | repair-tool-4 |
  sewing-curtains-6 + pinata-candy-5 | cabinet-transport-5 | cabinet-transport-5 + shop-furniture-4 |
  repair-tool-4 | repair-lighting-5

  repair-tool-5 | pinata-candy-5 + shop-furniture-5 | crane-plumbing-5 + repair-tool-4 | pinata-candy-4 |
  cabinet-transport-4 + crane-plumbing-4 + repair-tool-3 | pinata-candy-4 |
  sewing-curtains-6 + cabinet-transport-6 | cabinet-transport-4 | pinata-candy-5 + sewing-curtains-4 |
  crane-plumbing-4 | shop-furniture-6 + shop-storage-5 | sewing-curtains-4 | crane-plumbing-5 |
  shop-furniture-4 | cabinet-transport-4 + shop-storage-4 + shop-furniture-3
`);
