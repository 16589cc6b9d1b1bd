import { orders } from './orders';

export const OldTheatreTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        -     -    -      -     -      -      - design-tool-6
      1        1     1    -      1     -      -      - cleaning-tool-5 + cleaning-tool-4
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     2    2      1     2      2      1 cleaning-detergent-5 + cleaning-detergent-4 + garden-tool-6
      1        1     2    1      1     -      1      1 tree-apple-4
      2        2     4    4      2     2      2      2 repair-tool-7 + repair-lighting-4
      1        1     3    2      1     1      1      1 garden-tool-7 + design-food-5
      2        2     3    3      1     2      2      1 shop-furniture-5 + crane-plumbing-5
      1        1     -    -      -     -      -      - design-tool-7
      3        3     4    5      2     3      3      3 shop-furniture-7 + shop-storage-5 + cleaning-tool-5
      1        -     -    -      -     -      -      - design-tool-5
      1        1     1    1      1     -      1      1 repair-tool-5 + garden-statue-4
      1        1     -    -      -     -      -      - plant-flower-3
      1        1     2    2      1     2      2      1 cleaning-tool-7 + shop-furniture-6
      3        3     4    5      2     3      3      2 plant-flower-4 + design-food-6 + garden-tool-8
      1        1     1    1      1     -      -      1 garden-statue-5

  crane-plumbing-5 | shop-furniture-6 + pinata-candy-5 | garden-tool-10 |
  cabinet-transport-7 + plant-flower-5 | cabinet-transport-8 | design-tool-9 | shop-furniture-6 |
  tree-apple-2 + cabinet-transport-5 | pinata-candy-4 | repair-lighting-6 | shop-furniture-7 |
  plant-flower-2 + toilet-paper-3 | cabinet-transport-6 | garden-tool-6 | cleaning-tool-8

  cleaning-tool-10 | cleaning-tool-7 + sewing-curtains-6 | cabinet-transport-5 | garden-tool-6 |
  pinata-candy-4 | crane-plumbing-6 | garden-tool-7 | cabinet-transport-6 + crane-plumbing-2 |
  repair-tool-6 | pinata-candy-4 | plant-flower-5 | cleaning-tool-9 | shop-furniture-5 |
  repair-lighting-6 + cleaning-detergent-5 + sewing-curtains-7 | shop-storage-7

  cleaning-tool-7 | repair-lighting-3 + garden-tool-8 | cleaning-tool-10 |
  toilet-paper-3 + garden-tool-5 + repair-lighting-5 | pinata-candy-5 | design-tool-9 | garden-tool-9 |
  cleaning-tool-7 | repair-lighting-6 + cabinet-transport-4 | sewing-curtains-6 + cleaning-tool-5 |
  cleaning-tool-6 | cleaning-tool-9 | plant-flower-2 + cleaning-tool-9 | design-food-6 | crane-plumbing-7

  crane-plumbing-6 + tree-apple-3 | cleaning-tool-9 | repair-lighting-4 | repair-lighting-8 |
  crane-plumbing-7 | toilet-paper-6 | cleaning-tool-8 + shop-furniture-6 | repair-lighting-8 |
  sewing-curtains-8 + plant-flower-2 + design-tool-8 | design-food-6 | crane-plumbing-6 |
  cleaning-detergent-5 + repair-lighting-4 | shop-storage-5 | repair-tool-8 | design-tool-9

  sewing-curtains-8 | cleaning-tool-9 | tree-apple-5 | repair-lighting-6 | crane-plumbing-6 |
  toilet-paper-5 | cabinet-transport-8 + cleaning-tool-8 | repair-tool-8 + cabinet-transport-7 |
  pinata-candy-5 + design-tool-9 | crane-plumbing-5 | toilet-paper-7 | shop-furniture-9 |
  garden-statue-5 | toilet-paper-5 + design-food-6 + pinata-candy-4 | toilet-paper-6

  crane-plumbing-6 | tree-apple-5 | tree-apple-2 + sewing-curtains-7 | shop-furniture-5 | tree-apple-2 |
  garden-tool-10 | toilet-paper-4 | repair-lighting-7 | crane-plumbing-5 | design-food-6 |
  shop-storage-5 | repair-lighting-6 | cleaning-detergent-5 | plant-flower-3 + shop-furniture-5 |
  repair-lighting-5

  cabinet-transport-7 | shop-storage-6 | design-food-6 | repair-tool-5 + toilet-paper-4 | repair-tool-8 |
  shop-furniture-6 | cabinet-transport-7 | cleaning-tool-8 | toilet-paper-7 | repair-lighting-8 |
  plant-flower-5 | repair-lighting-4 | cabinet-transport-7 | repair-tool-7 + pinata-candy-5 |
  repair-lighting-6

  repair-tool-5 | garden-tool-9 | cleaning-detergent-5 | crane-plumbing-4 + cabinet-transport-6 |
  garden-tool-8 + design-tool-9 | shop-furniture-5 | design-tool-8 | cleaning-tool-7 + garden-tool-9 |
  cleaning-tool-8 | shop-storage-7 | plant-flower-5 + cleaning-tool-6 | tree-apple-4 | cleaning-tool-7 |
  toilet-paper-6 | shop-storage-8

  design-tool-10 | tree-apple-3 | garden-tool-8 + shop-storage-5 | repair-tool-9 | repair-tool-7 |
  crane-plumbing-3 | sewing-curtains-8 + garden-statue-6 | cleaning-tool-6 | shop-storage-7 |
  cabinet-transport-5 + repair-tool-5 + repair-lighting-5 | crane-plumbing-3 | pinata-candy-5 |
  cabinet-transport-5 + pinata-candy-4 | repair-lighting-7 + toilet-paper-4 |
  plant-flower-2 + garden-statue-6

  plant-flower-2 + repair-lighting-6 | tree-apple-2 + crane-plumbing-6 | garden-tool-8 |
  shop-furniture-6 | sewing-curtains-6 | tree-apple-3 | repair-tool-6 | garden-statue-7 |
  repair-lighting-4 + garden-tool-6 | toilet-paper-6 | garden-statue-6 |
  cleaning-tool-9 + cabinet-transport-5 | garden-statue-6 | repair-lighting-3 + repair-tool-6 |
  cabinet-transport-7
`);
