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

  garden-statue-5 | garden-tool-8 + cabinet-transport-4 | repair-lighting-8 | plant-flower-5 |
  shop-furniture-8 | repair-tool-5 | toilet-paper-4 | design-tool-10 + repair-tool-5 + tree-apple-4 |
  shop-storage-4 | shop-furniture-6 | tree-apple-3 | pinata-candy-3 + toilet-paper-5 | plant-flower-3 |
  garden-statue-5 | repair-tool-8

  shop-furniture-5 | garden-statue-5 | tree-apple-3 + shop-storage-3 | plant-flower-4 |
  cabinet-transport-8 | garden-statue-6 | repair-tool-7 | cleaning-detergent-5 | sewing-curtains-7 |
  crane-plumbing-3 | toilet-paper-3 + garden-statue-6 | toilet-paper-6 | cleaning-tool-9 |
  shop-storage-5 + toilet-paper-2 + cabinet-transport-4 | toilet-paper-7

  cleaning-tool-7 + sewing-curtains-7 | toilet-paper-3 |
  crane-plumbing-4 + repair-lighting-4 + garden-statue-5 | repair-tool-7 + garden-statue-7 |
  crane-plumbing-7 | plant-flower-4 | garden-tool-6 | shop-storage-4 | repair-tool-5 | repair-lighting-8 |
  toilet-paper-5 + garden-statue-5 | cleaning-detergent-5 |
  shop-storage-4 + garden-tool-6 + tree-apple-2 | garden-statue-6 | cleaning-tool-7

  repair-tool-8 | design-food-5 + cabinet-transport-6 + crane-plumbing-3 | toilet-paper-7 |
  cabinet-transport-6 | repair-lighting-6 | repair-tool-5 | design-tool-8 + cabinet-transport-8 |
  repair-lighting-8 | cabinet-transport-6 | cabinet-transport-8 + tree-apple-5 | cleaning-tool-9 |
  repair-lighting-6 + garden-statue-4 | pinata-candy-5 | design-tool-8 |
  repair-lighting-7 + cabinet-transport-5

  garden-tool-7 + shop-storage-5 + repair-tool-5 | design-tool-10 | toilet-paper-7 | toilet-paper-7 |
  sewing-curtains-8 | repair-lighting-3 + cleaning-detergent-4 |
  repair-tool-5 + crane-plumbing-3 + shop-furniture-6 | garden-tool-8 + cabinet-transport-8 |
  cleaning-detergent-5 | repair-tool-7 + toilet-paper-4 | tree-apple-4 |
  cabinet-transport-6 + pinata-candy-4 | repair-lighting-6 | design-tool-10 | cleaning-tool-6

  repair-tool-6 | garden-tool-7 + toilet-paper-6 | repair-tool-6 + shop-furniture-4 | shop-furniture-8 |
  crane-plumbing-5 + design-tool-10 + garden-tool-7 | plant-flower-5 |
  design-tool-10 + sewing-curtains-6 + cabinet-transport-6 | toilet-paper-7 |
  cleaning-tool-6 + garden-tool-6 | garden-tool-6 + shop-furniture-6 + cleaning-tool-6 | garden-tool-9 |
  design-tool-8 | sewing-curtains-8 + plant-flower-3 + design-tool-8 | cabinet-transport-6 | repair-tool-7

  garden-tool-10 | crane-plumbing-6 + cleaning-tool-9 | toilet-paper-7 | repair-lighting-5 |
  crane-plumbing-6 | garden-statue-5 | garden-statue-7 | shop-furniture-5 | repair-lighting-7 |
  crane-plumbing-3 | tree-apple-2 | toilet-paper-4 | shop-storage-5 | crane-plumbing-7 | plant-flower-3

  repair-tool-4 + garden-tool-7 | shop-storage-8 | repair-lighting-8 | shop-storage-7 |
  shop-storage-5 + shop-furniture-6 + plant-flower-5 | repair-tool-6 | repair-tool-6 + design-food-6 |
  toilet-paper-6 | shop-furniture-7 | shop-furniture-8 + design-tool-8 | cabinet-transport-8 |
  cleaning-detergent-4 + crane-plumbing-4 | toilet-paper-4 | garden-tool-9 + tree-apple-4 |
  shop-storage-6 + cleaning-tool-7

  repair-lighting-7 | cabinet-transport-5 | sewing-curtains-7 | sewing-curtains-7 | garden-tool-8 |
  pinata-candy-4 + shop-storage-5 | garden-tool-8 | shop-storage-8 |
  shop-storage-2 + toilet-paper-3 + design-tool-9 | repair-lighting-4 + repair-tool-8 | toilet-paper-3 |
  cabinet-transport-7 | shop-furniture-5 | cleaning-detergent-4 + crane-plumbing-5 |
  toilet-paper-5 + shop-storage-4

  garden-tool-10 | sewing-curtains-7 | toilet-paper-3 | tree-apple-5 |
  repair-tool-7 + garden-statue-7 + garden-tool-6 | tree-apple-4 | garden-tool-7 + pinata-candy-5 |
  cleaning-tool-8 | crane-plumbing-4 | tree-apple-3 + repair-lighting-3 | crane-plumbing-7 |
  plant-flower-4 | toilet-paper-4 + pinata-candy-4 | toilet-paper-7 | cabinet-transport-8
`);
