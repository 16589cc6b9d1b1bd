import { orders } from './orders';

export const MuseumTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     -    -      -     -      -      - cleaning-tool-5
      1        1     1    1      1     -      -      - garden-statue-5
      1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-3
      1        1     1    1      1     -      -      - garden-tool-6
      1        -     -    -      -     -      -      - design-tool-5
      1        1     1    1      1     -      -      - garden-statue-4 + garden-tool-5
      1        1     2    2      1     1      1      1 repair-tool-5 + shop-furniture-6
      1        1     -    -      -     -      -      - design-food-4 + design-tool-6
      1        1     2    1      1     -      -      1 cabinet-transport-6
      1        1     2    2      1     1      1      1 crane-plumbing-5
      1        -     -    -      -     -      -      - sewing-curtains-4
      1        1     -    -      -     -      -      - repair-lighting-3
      2        2     4    4      2     2      3      2 repair-tool-6 + cleaning-tool-6 + garden-tool-7
      1        1     -    -      -     -      -      - pinata-candy-3
      1        1     1    1      1     -      -      - cabinet-transport-5
      1        1     1    1      1     -      -      - cleaning-detergent-5
      1        1     1    -      1     -      -      - repair-tool-4
      1        1     2    2      1     1      1      1 cleaning-detergent-4 + cleaning-tool-7

  shop-storage-3 + shop-furniture-4 + cleaning-detergent-5 | repair-tool-6 + garden-statue-4 |
  garden-statue-6 | cabinet-transport-8 | crane-plumbing-6 |
  tree-apple-3 + cleaning-tool-8 + garden-tool-8 | sewing-curtains-6 |
  cleaning-tool-9 + crane-plumbing-5 | shop-storage-6 | toilet-paper-7 | crane-plumbing-7 |
  sewing-curtains-6 | cleaning-tool-6 | shop-furniture-6 | garden-tool-10

  cleaning-tool-7 + repair-tool-4 | toilet-paper-6 | tree-apple-5 + shop-furniture-8 | pinata-candy-4 |
  repair-tool-6 + garden-statue-5 | toilet-paper-5 + cabinet-transport-8 | design-food-6 |
  pinata-candy-4 | repair-tool-5 + repair-lighting-6 | cleaning-detergent-5 |
  repair-tool-7 + pinata-candy-5 | design-tool-8 | garden-statue-5 |
  shop-storage-3 + plant-flower-2 + garden-statue-7 | repair-lighting-7

  tree-apple-4 | repair-tool-5 | shop-storage-7 + crane-plumbing-3 | crane-plumbing-4 |
  tree-apple-3 + toilet-paper-5 | repair-tool-6 + cabinet-transport-8 | repair-tool-7 | shop-furniture-7 |
  garden-tool-9 | tree-apple-5 | design-food-6 + toilet-paper-2 | cabinet-transport-7 | shop-furniture-8 |
  repair-lighting-4 | tree-apple-4

  design-tool-10 | garden-tool-8 | crane-plumbing-7 | plant-flower-4 + design-tool-9 |
  cabinet-transport-6 + crane-plumbing-4 | pinata-candy-4 | repair-lighting-3 + cleaning-detergent-4 |
  crane-plumbing-5 | cleaning-tool-7 + shop-furniture-6 | shop-furniture-6 | garden-tool-10 |
  repair-tool-7 | toilet-paper-7 | toilet-paper-5 | sewing-curtains-7 + tree-apple-4

  crane-plumbing-3 | garden-tool-9 + repair-tool-7 | design-tool-10 + garden-statue-5 | repair-tool-9 |
  plant-flower-5 | repair-lighting-7 | toilet-paper-4 + tree-apple-4 | garden-tool-9 + shop-storage-7 |
  toilet-paper-3 | shop-storage-5 | pinata-candy-4 + repair-tool-8 |
  cleaning-detergent-5 + plant-flower-4 | toilet-paper-4 | shop-storage-5 | pinata-candy-5

  shop-furniture-7 | repair-lighting-2 + cleaning-tool-7 + repair-tool-6 | crane-plumbing-3 |
  garden-tool-7 | design-tool-10 | shop-storage-4 | garden-tool-6 | repair-tool-8 + cleaning-tool-7 |
  toilet-paper-2 + tree-apple-2 | garden-tool-8 + toilet-paper-5 | design-tool-8 |
  repair-lighting-6 + garden-statue-6 | cabinet-transport-5 + shop-furniture-4 | shop-storage-8 |
  toilet-paper-6

  repair-tool-9 | repair-tool-6 + shop-furniture-4 | garden-tool-8 | plant-flower-4 + shop-storage-3 |
  toilet-paper-5 | shop-furniture-8 | shop-storage-8 | toilet-paper-5 |
  shop-storage-5 + repair-lighting-6 | tree-apple-5 | tree-apple-4 + plant-flower-3 | cleaning-tool-8 |
  sewing-curtains-8 + shop-storage-3 | tree-apple-5 | crane-plumbing-6

  plant-flower-3 | tree-apple-2 + crane-plumbing-2 + toilet-paper-3 | crane-plumbing-5 |
  sewing-curtains-7 + design-food-5 | pinata-candy-5 | plant-flower-4 | design-tool-9 | shop-storage-7 |
  toilet-paper-4 | cabinet-transport-8 | repair-tool-8 | repair-lighting-7 | design-tool-10 |
  cleaning-detergent-4 + garden-statue-5 + toilet-paper-5 | garden-tool-9

  sewing-curtains-6 + pinata-candy-5 | garden-statue-4 + plant-flower-5 + pinata-candy-3 | tree-apple-2 |
  toilet-paper-5 + garden-statue-5 | plant-flower-4 + design-tool-8 |
  repair-lighting-3 + garden-statue-4 | shop-furniture-7 | cabinet-transport-9 | garden-statue-5 |
  cleaning-tool-6 | shop-furniture-5 | shop-furniture-8 | crane-plumbing-6 | repair-tool-9 | garden-tool-8
`);
