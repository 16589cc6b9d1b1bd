import { orders } from './orders';

export const BookClubTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     -    -      -     -      -      - cleaning-tool-5
      1        -     -    -      -     -      -      - design-food-4 + design-food-2*2
      1        1     1    1      1     -      -      - garden-tool-6
      1        1     -    -      -     -      -      - design-tool-7
      1        1     1    1      1     -      -      1 cleaning-tool-7
      1        1     1    1      1     -      1      1 shop-furniture-5 + shop-furniture-4
      1        1     1    1      1     -      -      - repair-lighting-4
      1        -     -    -      -     -      -      - cleaning-tool-4
      1        1     2    2      1     1      1      1 garden-tool-7 + shop-storage-4
      1        -     -    -      -     -      -      - sewing-curtains-4
      2        2     3    3      2     2      2      2 cabinet-transport-6 + shop-furniture-6
      2        3     4    4      2     2      2      2 crane-plumbing-6
      1        1     1    1      1     -      -      1 toilet-paper-4
      1        1     1    1      1     -      -      1 shop-storage-5
      1        1     1    1      1     1      1      1 design-tool-8 + design-food-6
      1        1     1    -      1     -      -      - cabinet-transport-4
      2        2     3    3      2     1      1      2 shop-furniture-7

  pinata-candy-3 + design-tool-8 + tree-apple-2 | shop-furniture-9 | crane-plumbing-6 | crane-plumbing-4 |
  repair-lighting-6 | shop-storage-7 | shop-furniture-5 | shop-storage-4 | repair-tool-6 |
  sewing-curtains-7 | cabinet-transport-7 | shop-furniture-8 | crane-plumbing-4 + shop-storage-7 |
  shop-storage-8 | shop-furniture-7

  toilet-paper-7 | plant-flower-5 | design-tool-9 | shop-storage-6 | shop-storage-8 |
  garden-tool-9 + toilet-paper-2 | design-tool-7 + repair-lighting-3 | cleaning-tool-10 |
  shop-furniture-8 | garden-statue-5 | plant-flower-5 | toilet-paper-5 |
  cleaning-tool-6 + plant-flower-3 | tree-apple-5 + shop-storage-3 | repair-tool-6 + shop-storage-7

  shop-storage-6 | repair-lighting-5 | crane-plumbing-5 |
  cabinet-transport-4 + plant-flower-3 + repair-tool-7 | garden-tool-8 | shop-storage-4 | shop-storage-6 |
  shop-furniture-9 | shop-furniture-8 | shop-storage-7 + repair-lighting-6 | cleaning-tool-8 |
  garden-tool-8 | design-tool-6 + repair-tool-7 + crane-plumbing-2 | crane-plumbing-4 | plant-flower-3

  shop-storage-7 + tree-apple-3 | repair-tool-6 + plant-flower-5 | cabinet-transport-9 |
  cleaning-tool-9 + tree-apple-2 | toilet-paper-5 | garden-tool-8 | toilet-paper-6 + cabinet-transport-8 |
  sewing-curtains-7 | cleaning-detergent-5 | crane-plumbing-7 | crane-plumbing-3 | cabinet-transport-9 |
  design-food-6 | repair-lighting-8 | crane-plumbing-7

  repair-tool-8 | tree-apple-3 | tree-apple-4 + design-tool-9 | cabinet-transport-7 |
  toilet-paper-6 + shop-furniture-4 | pinata-candy-3 + garden-tool-6 |
  garden-statue-6 + repair-tool-5 + crane-plumbing-3 | shop-furniture-9 | cabinet-transport-7 |
  cleaning-tool-9 + repair-lighting-5 | shop-storage-6 + tree-apple-4 | toilet-paper-3 | plant-flower-5 |
  repair-lighting-5 | pinata-candy-5

  garden-tool-8 | tree-apple-3 + sewing-curtains-5 + pinata-candy-3 | toilet-paper-5 + sewing-curtains-7 |
  garden-tool-10 | repair-lighting-4 | shop-storage-6 |
  design-food-5 + cabinet-transport-4 + garden-statue-5 | design-tool-8 | design-tool-8 |
  sewing-curtains-6 | shop-storage-4 | shop-furniture-6 | repair-tool-9 | garden-tool-10 |
  design-tool-10 + repair-lighting-5

  pinata-candy-5 + cleaning-detergent-4 | crane-plumbing-7 | sewing-curtains-8 + repair-tool-5 |
  tree-apple-4 + garden-tool-9 | toilet-paper-6 | repair-lighting-7 + cleaning-tool-5 | cleaning-tool-8 |
  pinata-candy-2 + repair-lighting-2 + garden-statue-4 | cleaning-tool-9 + garden-statue-5 |
  repair-lighting-3 + cleaning-tool-7 | toilet-paper-4 | garden-tool-9 | tree-apple-3 + crane-plumbing-2 |
  pinata-candy-5 | crane-plumbing-5 + repair-lighting-7

  repair-lighting-4 | sewing-curtains-6 | sewing-curtains-5 + garden-tool-9 | shop-storage-4 |
  cleaning-detergent-5 + tree-apple-2 | design-tool-7 + shop-storage-3 | crane-plumbing-5 | tree-apple-2 |
  repair-tool-8 + garden-statue-5 | design-tool-8 | repair-lighting-8 | repair-tool-5 |
  garden-tool-9 + pinata-candy-4 | shop-furniture-6 | repair-lighting-4

  toilet-paper-3 + shop-furniture-8 | cabinet-transport-4 + tree-apple-5 |
  sewing-curtains-5 + cabinet-transport-4 + repair-lighting-6 |
  cleaning-detergent-4 + toilet-paper-2 + garden-tool-5 | crane-plumbing-5 | tree-apple-4 |
  cleaning-detergent-5 | shop-furniture-7 + shop-storage-3 | shop-furniture-9 | cabinet-transport-9 |
  sewing-curtains-7 | repair-tool-7 | shop-furniture-7 | design-tool-9 |
  repair-lighting-4 + cleaning-tool-8
`);
