import { orders } from './orders';

export const ChaletOutsideTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        -     -    -      -     -      -      - design-tool-5
      1        1     1    -      1     -      -      - garden-tool-5
      1        1     1    -      1     -      -      - cleaning-tool-5
      1        1     2    1      1     1      1      1 garden-statue-5 + garden-tool-6
      1        1     1    -      1     -      -      - design-tool-7
      2        2     3    3      2     1      1      2 cleaning-tool-8
      1        1     1    1      1     -      -      - shop-storage-4
      1        1     1    1      1     -      -      - shop-furniture-5
      1        1     1    1      1     -      1      1 cleaning-tool-6 + cleaning-detergent-3
      1        1     1    -      1     -      -      - garden-tool-4 + sewing-curtains-5
      1        1     2    1      1     -      1      1 shop-storage-5
      1        1     1    -      1     -      -      - garden-statue-4 + design-food-3
      2        3     4    4      2     2      3      2 shop-storage-6 + shop-furniture-6
      1        -     -    -      -     -      -      - design-tool-6
      5        5     5    7      3     4      4      5 garden-tool-9 + cleaning-detergent-5 + design-tool-9
      1        1     2    2      1     1      1      1 crane-plumbing-5
      1        -     -    -      -     -      -      - design-tool-4

  design-food-6 + toilet-paper-2 | design-tool-8 + cleaning-tool-5 | shop-furniture-6 |
  sewing-curtains-8 + cleaning-tool-8 | garden-tool-8 | cleaning-detergent-4 + design-tool-7 |
  design-tool-10 + garden-tool-6 | crane-plumbing-5 | garden-statue-4 + sewing-curtains-6 |
  plant-flower-3 | cleaning-tool-8 | cabinet-transport-5 + design-tool-9 |
  repair-lighting-2 + cleaning-tool-7 + repair-tool-4 | toilet-paper-3 + repair-tool-6 | sewing-curtains-7

  shop-storage-4 + repair-lighting-3 | pinata-candy-5 | design-tool-10 + repair-lighting-5 |
  cleaning-detergent-5 + garden-statue-6 | cleaning-detergent-5 | sewing-curtains-6 | pinata-candy-5 |
  design-tool-8 | cabinet-transport-4 + shop-furniture-6 + repair-tool-3 | shop-furniture-8 |
  cleaning-tool-6 | repair-lighting-7 | toilet-paper-6 | repair-lighting-7 | shop-furniture-8

  cleaning-tool-7 | cabinet-transport-7 | shop-furniture-5 | tree-apple-4 | shop-furniture-6 |
  cleaning-tool-7 | cleaning-tool-9 | design-tool-10 + pinata-candy-5 + toilet-paper-5 |
  crane-plumbing-4 + garden-tool-5 | repair-lighting-5 + cleaning-detergent-5 |
  sewing-curtains-5 + repair-tool-4 | cabinet-transport-7 | repair-tool-7 | garden-tool-7 |
  garden-statue-5 + crane-plumbing-2

  toilet-paper-4 | cleaning-tool-6 | toilet-paper-2 + repair-tool-3 + cleaning-tool-6 | design-tool-10 |
  cleaning-tool-6 + garden-tool-6 | cleaning-detergent-5 + plant-flower-3 |
  sewing-curtains-8 + shop-storage-4 | repair-lighting-5 | repair-lighting-7 | shop-furniture-6 |
  tree-apple-4 + cleaning-detergent-4 + shop-furniture-7 | design-food-6 + garden-tool-8 |
  cabinet-transport-5 + shop-furniture-7 + tree-apple-4 | design-food-6 | cleaning-tool-7

  design-tool-7 + crane-plumbing-5 | plant-flower-4 + garden-tool-7 | garden-tool-8 | repair-tool-8 |
  repair-lighting-6 + crane-plumbing-5 | garden-statue-6 | garden-statue-6 | cleaning-tool-8 |
  shop-storage-5 + crane-plumbing-4 | toilet-paper-3 | repair-tool-4 + crane-plumbing-2 |
  cabinet-transport-7 | cabinet-transport-8 | tree-apple-4 | shop-storage-7

  design-tool-8 | repair-lighting-6 | plant-flower-4 + cleaning-detergent-4 + repair-tool-4 |
  crane-plumbing-4 | toilet-paper-5 | design-tool-8 | garden-tool-9 | repair-lighting-5 |
  cleaning-tool-10 | shop-furniture-9 | cabinet-transport-5 | design-tool-10 |
  shop-furniture-6 + repair-lighting-6 | cabinet-transport-5 + shop-furniture-5 + design-tool-9 |
  repair-tool-5

  cleaning-tool-7 | sewing-curtains-8 | pinata-candy-5 + design-tool-7 | design-food-6 | garden-tool-7 |
  cabinet-transport-9 | shop-furniture-9 | garden-tool-6 | crane-plumbing-4 |
  pinata-candy-3 + crane-plumbing-5 | cabinet-transport-9 | design-food-6 + repair-lighting-3 |
  design-tool-8 | garden-tool-8 | repair-lighting-4

  shop-furniture-6 + tree-apple-2 | cabinet-transport-8 | design-tool-10 + cleaning-tool-6 |
  garden-tool-5 + shop-storage-6 | crane-plumbing-3 | garden-tool-6 + repair-lighting-6 | toilet-paper-3 |
  toilet-paper-6 | shop-furniture-5 + cabinet-transport-5 | sewing-curtains-8 + garden-statue-6 |
  cleaning-tool-6 | garden-statue-7 | shop-furniture-5 + crane-plumbing-2 | shop-furniture-8 |
  shop-furniture-7

  cleaning-tool-7 | repair-tool-9 | plant-flower-3 + garden-tool-8 | shop-storage-6 |
  crane-plumbing-2 + garden-statue-7 | crane-plumbing-4 + repair-lighting-6 | pinata-candy-5 |
  cabinet-transport-9 | garden-statue-3 + shop-furniture-4 + cleaning-detergent-3 | repair-tool-9 |
  shop-furniture-7 | tree-apple-2 | shop-furniture-6 + shop-storage-5 | repair-tool-5 + plant-flower-4 |
  repair-lighting-4
`);
