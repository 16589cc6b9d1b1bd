import { orders } from './orders';

export const EmberShopTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     -    -      -     -      - cleaning-tool-5
      1        -     -    -      -     -      - plant-flower-3
      1        1     1    -      1     -      - design-food-4 + cabinet-transport-4
      1        -     -    -      -     -      - design-tool-6
      1        -     -    -      -     -      - cleaning-tool-4
      1        1     1    -      1     -      - sewing-curtains-4 + cleaning-detergent-4
      1        1     1    1      1     -      - tree-apple-3
      1        -     -    -      -     -      - shop-furniture-3
      1        1     1    1      1     1      1 garden-tool-6 + shop-storage-4
      1        -     -    -      -     -      - garden-statue-3
      1        1     2    2      1     2      1 cabinet-transport-5 + shop-furniture-5 + repair-tool-4
      2        3     4    4      2     2      2 crane-plumbing-6
      1        1     1    1      1     -      - repair-lighting-4
      1        1     1    -      1     -      - garden-tool-5
      1        1     1    1      1     -      - design-tool-7 + design-food-5
      1        1     1    -      1     -      - repair-tool-3
      1        1     1    1      1     -      1 toilet-paper-4
      1        1     1    1      1     -      1 crane-plumbing-4
      1        -     -    -      -     -      - sewing-curtains-3
      1        -     -    -      -     -      - design-food-3 + design-food-2 + design-tool-5

  shop-storage-7 | cabinet-transport-8 | sewing-curtains-7 | cleaning-tool-8 | repair-tool-8 |
  sewing-curtains-6 | design-tool-10 | cleaning-tool-7 + crane-plumbing-6 |
  plant-flower-5 + tree-apple-2 | plant-flower-5 |
  toilet-paper-3 + cleaning-tool-8 + cabinet-transport-6 | toilet-paper-7 | shop-storage-8 |
  repair-lighting-5 + garden-statue-5 | toilet-paper-3

  repair-lighting-5 | toilet-paper-6 | tree-apple-2 | cabinet-transport-7 | repair-lighting-4 |
  cleaning-tool-10 | crane-plumbing-3 + toilet-paper-4 | garden-statue-5 + sewing-curtains-6 |
  tree-apple-3 + garden-statue-5 | toilet-paper-7 |
  cabinet-transport-7 + repair-tool-4 + repair-lighting-2 | toilet-paper-6 |
  garden-statue-6 + repair-tool-6 | toilet-paper-6 + garden-tool-6 | shop-storage-7

  garden-tool-8 | shop-storage-8 | shop-storage-5 + garden-statue-4 | repair-lighting-7 | shop-storage-6 |
  cabinet-transport-7 | garden-tool-10 | repair-tool-6 + garden-statue-7 + cabinet-transport-6 |
  garden-tool-10 | repair-tool-7 | crane-plumbing-3 | cleaning-tool-5 + cabinet-transport-8 |
  tree-apple-3 | garden-statue-6 | garden-tool-5 + shop-furniture-7

  design-food-6 | cabinet-transport-7 | repair-tool-7 + cleaning-tool-8 | garden-tool-8 |
  garden-statue-5 | garden-tool-10 | sewing-curtains-6 + cleaning-tool-6 + repair-tool-4 |
  sewing-curtains-7 | cabinet-transport-9 | design-tool-10 | shop-storage-4 | repair-lighting-6 |
  shop-storage-7 + repair-lighting-7 | cleaning-tool-6 + toilet-paper-3 + pinata-candy-4 |
  cabinet-transport-8

  sewing-curtains-6 | repair-lighting-4 | shop-storage-5 | shop-furniture-8 + design-tool-7 |
  cleaning-tool-9 | cleaning-tool-6 | repair-lighting-6 | sewing-curtains-6 |
  repair-lighting-4 + crane-plumbing-5 | toilet-paper-3 | garden-tool-8 | pinata-candy-5 | tree-apple-4 |
  garden-tool-7 | crane-plumbing-7

  design-tool-8 | garden-statue-6 | repair-tool-5 | garden-tool-8 + cleaning-tool-7 | garden-statue-5 |
  pinata-candy-4 | design-tool-8 | repair-lighting-4 | plant-flower-2 + tree-apple-5 | sewing-curtains-7 |
  tree-apple-3 + shop-storage-2 + garden-statue-7 | shop-storage-4 | repair-tool-5 | plant-flower-5 |
  toilet-paper-7

  sewing-curtains-6 | garden-tool-8 | shop-storage-2 + garden-statue-5 + cleaning-tool-8 |
  shop-furniture-8 | pinata-candy-4 + toilet-paper-5 | plant-flower-2 + tree-apple-5 | shop-furniture-5 |
  garden-statue-6 | shop-furniture-9 | plant-flower-5 + cleaning-detergent-4 |
  cabinet-transport-4 + cleaning-detergent-5 + pinata-candy-2 | cabinet-transport-7 + plant-flower-2 |
  shop-furniture-8 | cabinet-transport-9 | shop-storage-7

  repair-lighting-7 | cleaning-tool-7 | plant-flower-5 | design-tool-7 + toilet-paper-5 |
  pinata-candy-5 + tree-apple-3 + design-tool-10 | tree-apple-4 | shop-furniture-8 + toilet-paper-2 |
  repair-lighting-5 | design-tool-9 | shop-furniture-8 | shop-furniture-8 | garden-tool-9 |
  shop-furniture-9 | repair-tool-5 | cleaning-tool-9

  design-tool-9 | pinata-candy-4 | repair-tool-4 + cleaning-tool-9 | repair-lighting-4 | repair-tool-9 |
  repair-tool-5 | shop-furniture-6 | cabinet-transport-8 + design-tool-7 | garden-tool-9 |
  toilet-paper-4 | repair-lighting-8 | tree-apple-2 | repair-tool-9 | toilet-paper-7 | garden-statue-5
`);
