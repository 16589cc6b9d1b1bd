import { orders } from './orders';

export const GenderPartyTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    1      1     -      -      1 cleaning-tool-7
      1        1     1    1      1     -      -      1 shop-furniture-5
      1        1     2    1      1     -      -      1 cabinet-transport-6
      1        1     3    2      1     1      2      1 shop-furniture-6 + garden-statue-4
      1        -     -    -      -     -      -      - design-tool-6
      1        1     -    -      -     -      -      - garden-tool-5
      1        1     -    -      -     -      -      - cleaning-tool-5
      1        1     1    1      1     -      1      1 garden-tool-6 + design-tool-7
      1        1     1    1      1     -      -      - plant-flower-4
      3        4     4    5      2     3      3      3 crane-plumbing-6 + toilet-paper-4
      2        2     4    4      2     2      3      2 garden-statue-5 + shop-storage-6
      1        1     1    -      1     -      -      - design-food-5 + cleaning-tool-4
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    -      1     -      -      - cleaning-detergent-4
      1        -     -    -      -     -      -      - design-food-4 + design-food-3
      1        1     1    1      1     -      -      - cleaning-detergent-5
      1        1     2    2      1     1      1      1 crane-plumbing-5

  garden-tool-6 | shop-furniture-6 | crane-plumbing-6 | garden-tool-8 + design-food-5 | toilet-paper-7 |
  cleaning-tool-10 | garden-tool-6 | toilet-paper-6 | shop-furniture-6 | toilet-paper-7 |
  cabinet-transport-8 | repair-tool-4 + repair-lighting-2 + sewing-curtains-7 |
  design-tool-7 + repair-lighting-6 | garden-tool-9 | repair-tool-5

  crane-plumbing-6 | tree-apple-5 | repair-tool-9 | garden-statue-5 | pinata-candy-5 |
  repair-tool-5 + cleaning-tool-8 | crane-plumbing-2 + design-tool-7 + toilet-paper-3 |
  repair-tool-7 + repair-lighting-6 | shop-storage-8 | toilet-paper-3 |
  garden-statue-7 + cleaning-tool-5 | shop-furniture-8 | cabinet-transport-4 + design-tool-10 |
  tree-apple-3 + cabinet-transport-7 | crane-plumbing-4 + sewing-curtains-8

  toilet-paper-7 | design-tool-8 | toilet-paper-4 | cleaning-tool-8 | tree-apple-3 | garden-tool-8 |
  plant-flower-3 | toilet-paper-2 + crane-plumbing-5 | repair-tool-7 | shop-furniture-9 | shop-storage-7 |
  shop-furniture-7 | tree-apple-3 | cleaning-tool-8 + crane-plumbing-6 |
  sewing-curtains-8 + garden-statue-5

  garden-tool-10 | crane-plumbing-7 | garden-statue-6 + design-tool-10 | garden-statue-7 |
  garden-tool-10 | shop-storage-4 | shop-storage-7 | garden-tool-8 + plant-flower-5 |
  plant-flower-4 + garden-tool-5 | garden-tool-7 | toilet-paper-7 | repair-lighting-5 | repair-tool-8 |
  cleaning-tool-10 | tree-apple-5 + pinata-candy-4

  plant-flower-2 + cabinet-transport-5 | pinata-candy-5 |
  repair-tool-7 + garden-statue-7 + toilet-paper-2 | toilet-paper-6 | cabinet-transport-9 |
  design-tool-9 | cleaning-tool-8 | cleaning-tool-6 + tree-apple-2 + cabinet-transport-6 |
  repair-tool-4 + garden-statue-5 | tree-apple-4 | tree-apple-3 | repair-tool-6 | repair-lighting-4 |
  repair-lighting-7 | cabinet-transport-8

  garden-tool-6 | garden-statue-6 + toilet-paper-4 | repair-lighting-7 | design-tool-9 | plant-flower-5 |
  garden-tool-8 | tree-apple-2 | cabinet-transport-5 | repair-tool-6 + cleaning-tool-5 |
  sewing-curtains-8 | crane-plumbing-5 | garden-statue-7 |
  design-tool-8 + plant-flower-2 + sewing-curtains-8 | sewing-curtains-8 |
  sewing-curtains-6 + plant-flower-5 + cleaning-tool-6

  garden-tool-6 | shop-furniture-4 + repair-lighting-7 | cabinet-transport-8 |
  cleaning-tool-7 + repair-lighting-5 | tree-apple-2 + shop-storage-3 | cleaning-tool-10 |
  plant-flower-4 | garden-statue-6 | garden-tool-10 | plant-flower-4 | sewing-curtains-7 |
  cleaning-tool-8 | cleaning-tool-6 | pinata-candy-4 + toilet-paper-2 + plant-flower-3 | garden-tool-8

  garden-tool-7 | design-tool-8 | cleaning-tool-7 | design-tool-8 | repair-tool-9 |
  design-tool-10 + cabinet-transport-6 | garden-tool-9 | repair-lighting-3 + repair-tool-7 |
  cleaning-tool-6 | cleaning-detergent-5 | plant-flower-5 + toilet-paper-6 | tree-apple-4 |
  garden-tool-7 | repair-lighting-7 | shop-storage-4

  shop-storage-8 | cabinet-transport-9 | cleaning-detergent-5 | shop-storage-8 | cleaning-tool-9 |
  tree-apple-4 | repair-tool-7 | cabinet-transport-6 | cleaning-tool-5 + repair-lighting-7 |
  pinata-candy-5 | cabinet-transport-8 | cleaning-tool-5 + shop-furniture-5 | tree-apple-5 |
  toilet-paper-6 + sewing-curtains-5 | cabinet-transport-6 + design-tool-8
`);
