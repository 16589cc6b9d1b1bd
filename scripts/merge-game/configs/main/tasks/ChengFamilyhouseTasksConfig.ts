import { orders } from './orders';

export const ChengFamilyhouseTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      2        2     4    3      2     1      1      2 cabinet-transport-7
      1        1     1    1      1     -      -      - repair-lighting-4
      1        1     2    1      1     1      2      1 crane-plumbing-4 + cleaning-tool-5
      1        1     2    1      1     1      1      1 shop-furniture-6
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    1      1     1      1      1 garden-statue-5 + sewing-curtains-5
      1        1     1    1      1     -      -      1 cabinet-transport-5
      1        -     -    -      -     -      -      - cleaning-tool-4
      5        6     6    8      4     4      4      6 crane-plumbing-6 + repair-tool-7 + shop-storage-5
      1        -     -    -      -     -      -      - sewing-curtains-4
      1        1     1    1      1     -      -      1 repair-tool-5
      1        1     1    -      1     -      -      - shop-storage-3
      1        2     3    2      1     2      2      1 design-tool-7 + repair-tool-6 + garden-statue-3
      1        -     -    -      -     -      -      - design-food-4
      1        1     1    -      1     -      -      - cleaning-detergent-4
      2        3     4    4      2     3      3      3 design-food-6 + tree-apple-5 + design-food-3

  shop-storage-5 | repair-lighting-2 + sewing-curtains-7 | plant-flower-5 | shop-storage-4 |
  design-tool-7 | garden-statue-6 | garden-statue-4 | design-tool-6 + tree-apple-2 | cleaning-tool-6 |
  cabinet-transport-5 | repair-lighting-7 | cleaning-tool-5 |
  crane-plumbing-3 + cleaning-tool-7 + design-food-4 | design-tool-8 | tree-apple-2

  cleaning-tool-6 | design-tool-7 | design-food-5 | cleaning-tool-7 + design-tool-8 | toilet-paper-5 |
  crane-plumbing-3 + repair-tool-4 + cabinet-transport-3 | shop-storage-4 | design-tool-10 |
  sewing-curtains-5 | pinata-candy-5 | design-food-5 + garden-tool-7 | repair-tool-7 + sewing-curtains-8 |
  sewing-curtains-5 | garden-tool-9 | crane-plumbing-2

  repair-tool-4 + cabinet-transport-3 | plant-flower-3 | toilet-paper-4 + sewing-curtains-8 |
  pinata-candy-3 | toilet-paper-2 + shop-furniture-6 | sewing-curtains-5 | garden-tool-6 |
  sewing-curtains-5 | cleaning-tool-7 | sewing-curtains-6 + repair-lighting-5 | repair-tool-7 |
  toilet-paper-3 + tree-apple-4 | design-tool-6 + plant-flower-5 | cleaning-tool-7 |
  plant-flower-4 + design-tool-9

  design-food-4 + plant-flower-5 | garden-statue-4 | repair-lighting-5 | cabinet-transport-6 |
  tree-apple-4 | pinata-candy-4 | cleaning-tool-8 + pinata-candy-3 | toilet-paper-2 | shop-furniture-4 |
  design-tool-10 | crane-plumbing-5 | crane-plumbing-2 | shop-furniture-5 | repair-tool-8 |
  sewing-curtains-7

  shop-furniture-4 + plant-flower-4 + design-food-5 | repair-lighting-7 | repair-lighting-4 |
  garden-tool-7 | repair-tool-6 | shop-furniture-5 + garden-tool-7 | design-tool-9 + shop-storage-6 |
  crane-plumbing-2 + garden-statue-6 | cleaning-detergent-5 | cleaning-tool-5 |
  crane-plumbing-4 + shop-furniture-4 | cleaning-tool-5 + design-food-6 | repair-tool-8 |
  sewing-curtains-8 | shop-furniture-7

  cleaning-tool-7 + plant-flower-3 | design-tool-9 | crane-plumbing-3 + shop-storage-4 + garden-tool-4 |
  plant-flower-2 | shop-storage-4 | crane-plumbing-4 + garden-tool-6 | crane-plumbing-6 | design-tool-7 |
  garden-statue-6 | plant-flower-2 | sewing-curtains-5 + pinata-candy-2 | tree-apple-2 |
  crane-plumbing-4 + cabinet-transport-3 | design-tool-10 | cleaning-tool-6

  shop-storage-3 + garden-statue-6 | garden-tool-9 | repair-tool-5 + shop-storage-3 + cleaning-tool-7 |
  cleaning-tool-7 + cleaning-detergent-4 | repair-lighting-6 | shop-furniture-8 | garden-tool-7 |
  cleaning-tool-8 + repair-lighting-6 | toilet-paper-3 | shop-storage-3 + pinata-candy-4 | tree-apple-4 |
  sewing-curtains-5 | tree-apple-2 | cleaning-tool-5 | cleaning-tool-8

  toilet-paper-3 + repair-tool-5 + crane-plumbing-2 | cleaning-tool-4 + pinata-candy-5 |
  sewing-curtains-5 | crane-plumbing-3 | shop-furniture-5 + garden-statue-4 | tree-apple-3 |
  garden-tool-6 + design-tool-9 | repair-lighting-5 | shop-furniture-7 | shop-furniture-5 |
  garden-tool-5 | garden-tool-5 + shop-furniture-5 + shop-storage-2 | garden-tool-6 + repair-lighting-6 |
  plant-flower-2 + shop-furniture-5 + repair-lighting-2 | repair-tool-5 + crane-plumbing-4

  garden-tool-7 + garden-statue-5 | repair-tool-7 | cleaning-tool-8 | cleaning-detergent-5 |
  design-tool-8 + cleaning-tool-7 | crane-plumbing-5 | shop-storage-7 |
  cabinet-transport-4 + design-food-5 | repair-lighting-6 | shop-furniture-8 | garden-statue-5 |
  sewing-curtains-7 + repair-lighting-6 | cabinet-transport-6 + tree-apple-3 + garden-tool-6 |
  design-tool-10 | cleaning-tool-5
`);
