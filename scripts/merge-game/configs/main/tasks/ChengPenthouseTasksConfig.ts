import { orders } from './orders';

export const ChengPenthouseTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    -      1     -      -      - cleaning-tool-5
      2        2     4    3      2     2      2      2 tree-apple-5
      1        1     1    1      1     -      -      1 shop-furniture-5
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     2    1      1     1      1      1 garden-tool-7
      1        -     -    -      -     -      -      - design-food-4
      1        1     1    1      1     1      1      1 design-tool-5 + cleaning-detergent-5
      1        1     1    1      1     -      -      - repair-lighting-4
      1        1     1    1      1     -      -      1 cabinet-transport-5
      1        1     1    -      1     -      1      - shop-furniture-4 + design-tool-6
      1        1     1    1      1     1      1      1 design-food-3 + shop-furniture-5
      1        1     3    2      1     1      2      1 shop-furniture-6 + garden-tool-5
      1        1     1    -      1     -      -      - cabinet-transport-4
      2        3     4    4      2     2      3      3 repair-tool-7 + shop-storage-4
      1        1     1    1      1     1      1      1 crane-plumbing-4

  plant-flower-2 + garden-statue-4 | toilet-paper-2 + cleaning-tool-8 | crane-plumbing-3 | garden-tool-5 |
  repair-lighting-7 | cabinet-transport-8 | cleaning-tool-8 | crane-plumbing-6 |
  cabinet-transport-4 + design-tool-9 + crane-plumbing-2 | repair-tool-6 | design-tool-8 |
  shop-furniture-5 | repair-tool-4 + tree-apple-2 | pinata-candy-4 | pinata-candy-3 + garden-statue-6

  toilet-paper-3 | toilet-paper-4 | garden-tool-6 | toilet-paper-3 |
  crane-plumbing-3 + sewing-curtains-5 | design-tool-9 | cleaning-tool-6 | design-food-6 |
  sewing-curtains-8 | cleaning-tool-7 | repair-tool-6 | shop-furniture-3 + design-food-4 + design-tool-7 |
  repair-tool-5 | design-tool-8 | pinata-candy-4

  design-food-5 | tree-apple-2 | repair-lighting-2 + garden-tool-5 | crane-plumbing-6 | garden-statue-6 |
  repair-tool-6 + cleaning-detergent-3 | shop-furniture-4 + garden-statue-3 | design-tool-10 |
  design-tool-8 | crane-plumbing-3 + garden-statue-3 | crane-plumbing-5 + toilet-paper-4 |
  repair-tool-6 + garden-statue-6 + pinata-candy-5 | shop-storage-6 | repair-tool-7 |
  repair-tool-7 + repair-lighting-6

  plant-flower-3 + garden-statue-5 | pinata-candy-5 + crane-plumbing-5 | repair-tool-8 |
  sewing-curtains-6 | garden-statue-6 | shop-furniture-4 + garden-tool-4 + sewing-curtains-6 |
  cabinet-transport-5 + pinata-candy-5 + shop-storage-4 | repair-lighting-3 | pinata-candy-5 |
  shop-storage-6 | cleaning-detergent-5 + design-tool-8 | crane-plumbing-2 + repair-tool-3 |
  tree-apple-2 + crane-plumbing-2 | tree-apple-3 | garden-statue-6 + repair-tool-7

  garden-statue-5 | plant-flower-2 | shop-storage-4 |
  sewing-curtains-6 + cabinet-transport-6 + design-tool-8 | cabinet-transport-4 + repair-tool-7 |
  crane-plumbing-6 | sewing-curtains-7 | repair-lighting-4 | garden-tool-6 | cabinet-transport-6 |
  garden-statue-6 | cleaning-tool-7 | shop-storage-6 + shop-furniture-6 |
  garden-statue-3 + shop-furniture-6 | sewing-curtains-7

  toilet-paper-3 | design-tool-7 | garden-statue-6 | garden-statue-5 | toilet-paper-6 |
  tree-apple-3 + cleaning-tool-7 | design-tool-9 | cleaning-tool-5 + cabinet-transport-4 + repair-tool-6 |
  garden-tool-6 + toilet-paper-4 + tree-apple-4 | repair-tool-8 | design-tool-9 | sewing-curtains-6 |
  design-tool-10 + sewing-curtains-6 | crane-plumbing-3 | repair-lighting-7

  garden-statue-3 + cleaning-detergent-4 | shop-storage-2 + shop-furniture-7 | shop-storage-5 |
  pinata-candy-3 | design-tool-9 | cleaning-detergent-3 + tree-apple-2 | tree-apple-2 | pinata-candy-4 |
  cabinet-transport-4 + garden-tool-6 + cleaning-tool-5 | cabinet-transport-7 + shop-furniture-3 |
  sewing-curtains-8 + design-food-5 | repair-lighting-3 | cleaning-tool-6 + cleaning-detergent-5 |
  cleaning-detergent-4 | sewing-curtains-5

  shop-furniture-5 + design-tool-8 | cleaning-detergent-5 | shop-furniture-8 | shop-furniture-4 |
  shop-furniture-5 | garden-statue-7 | garden-tool-6 + shop-storage-4 + tree-apple-3 | garden-tool-5 |
  cleaning-tool-8 + repair-tool-6 | plant-flower-3 | crane-plumbing-3 | garden-tool-9 | tree-apple-3 |
  shop-storage-3 | cleaning-detergent-4 + shop-storage-2

  repair-lighting-6 | cleaning-tool-5 | garden-tool-5 | repair-tool-7 + garden-statue-5 | plant-flower-5 |
  tree-apple-4 | pinata-candy-3 | shop-furniture-3 + garden-statue-6 + cleaning-detergent-5 |
  repair-tool-3 + cabinet-transport-3 | design-food-6 + plant-flower-2 + garden-statue-6 |
  repair-lighting-5 + shop-furniture-4 | tree-apple-4 | toilet-paper-2 + plant-flower-5 | tree-apple-2 |
  sewing-curtains-7
`);
