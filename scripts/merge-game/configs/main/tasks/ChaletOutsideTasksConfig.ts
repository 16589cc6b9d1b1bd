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
  cleaning-detergent-5 | plant-flower-5 + toilet-paper-5 extra |
  garden-statue-5 + design-food-3 + tree-apple-3 extra | plant-flower-4 |
  garden-statue-4 + design-food-3 + cleaning-detergent-3 extra | tree-apple-4 extra |
  plant-flower-5 + toilet-paper-5 | design-food-5 extra | tree-apple-4 + garden-statue-4 extra |
  toilet-paper-4 | plant-flower-5 + tree-apple-4 extra | design-food-4 |
  toilet-paper-4 + cleaning-detergent-4 | garden-statue-4 | cleaning-detergent-4 |
  tree-apple-4 | toilet-paper-5 + plant-flower-5 | toilet-paper-4 + tree-apple-4 | toilet-paper-4 |
  plant-flower-4 + design-food-3 + tree-apple-3 | toilet-paper-4 | plant-flower-5 + design-food-4 |
  tree-apple-4 | cleaning-detergent-5 | plant-flower-4 | design-food-6 + garden-statue-4 |
  cleaning-detergent-4 | cleaning-detergent-5 | design-food-4 | garden-statue-4 + cleaning-detergent-3 |
  garden-tool-6 | cleaning-tool-6 + design-tool-6 | design-tool-6 + cleaning-tool-6 | design-tool-6 |
  cleaning-tool-6 + garden-tool-3 + toilet-paper-3 | plant-flower-4 | tree-apple-4 + cleaning-tool-6 |
  toilet-paper-4 | plant-flower-4 + garden-tool-3 + design-tool-3 | toilet-paper-4 |
  tree-apple-4 + plant-flower-5 | tree-apple-4 | toilet-paper-4 + garden-tool-4 | plant-flower-4 |
  tree-apple-4 + garden-statue-3 + design-food-3 |
  shop-furniture-5 | toilet-paper-5 + cleaning-tool-5 | tree-apple-4 + shop-furniture-4 | toilet-paper-4 |
  cleaning-tool-5 + crane-plumbing-4 | tree-apple-4 | toilet-paper-5 + garden-tool-4 | crane-plumbing-4 |
  tree-apple-4 + shop-furniture-4 | garden-tool-4 | crane-plumbing-5 + toilet-paper-4 | tree-apple-4 |
  plant-flower-4 + crane-plumbing-4 | cleaning-tool-4 | garden-tool-5

  toilet-paper-4 | tree-apple-4 + design-tool-4 | toilet-paper-4 + tree-apple-4 | tree-apple-4 |
  toilet-paper-5 | design-tool-4 | toilet-paper-5 + tree-apple-4 | garden-statue-4 |
  plant-flower-4 + garden-tool-4 | design-tool-4 | cleaning-detergent-5 + cleaning-tool-6 | plant-flower-4 |
  garden-tool-5 | cleaning-tool-4 | garden-statue-4 + plant-flower-4

  toilet-paper-4 | tree-apple-4 + toilet-paper-5 | toilet-paper-5 | garden-tool-4 |
  tree-apple-4 + cleaning-tool-3 + toilet-paper-3 | tree-apple-4 | design-food-6 + design-tool-6 |
  design-tool-5 | tree-apple-4 | design-tool-5 | cleaning-tool-6 + garden-tool-4 | cleaning-detergent-4 |
  design-tool-4 + cleaning-tool-3 + garden-tool-3 | design-food-4 | garden-statue-5

  garden-tool-6 | toilet-paper-5 + plant-flower-4 | tree-apple-4 + crane-plumbing-4 | toilet-paper-4 |
  crane-plumbing-5 | garden-tool-4 | tree-apple-4 + toilet-paper-5 | crane-plumbing-4 |
  plant-flower-4 + tree-apple-4 | toilet-paper-4 | crane-plumbing-5 + garden-tool-4 | tree-apple-4 |
  plant-flower-4 + shop-furniture-3 + garden-tool-3 | garden-statue-4 | plant-flower-4 + shop-furniture-4

  garden-tool-5 | toilet-paper-5 + crane-plumbing-4 | tree-apple-4 + plant-flower-3 + garden-tool-3 |
  toilet-paper-4 | crane-plumbing-5 | crane-plumbing-4 | tree-apple-4 + toilet-paper-5 | plant-flower-4 |
  crane-plumbing-4 + tree-apple-3 + toilet-paper-3 | garden-tool-4 | shop-furniture-6 + tree-apple-4 |
  shop-storage-4 | plant-flower-4 + garden-tool-5 | garden-statue-4 | shop-storage-4 + shop-furniture-4

  garden-tool-5 | crane-plumbing-5 + tree-apple-4 | toilet-paper-4 + plant-flower-3 + crane-plumbing-3 |
  tree-apple-4 | toilet-paper-4 + crane-plumbing-4 | plant-flower-4 | tree-apple-4 + toilet-paper-5 |
  crane-plumbing-4 | cleaning-tool-5 | tree-apple-4 | garden-tool-5 + cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 + cleaning-tool-3 + shop-furniture-3 | garden-statue-4 |
  plant-flower-4 + garden-tool-5

  repair-tool-5 | crane-plumbing-5 + toilet-paper-4 | cleaning-tool-4 + repair-tool-4 | crane-plumbing-4 |
  toilet-paper-4 + cleaning-tool-4 | repair-tool-4 | crane-plumbing-5 + shop-furniture-5 | toilet-paper-4 |
  shop-storage-5 | shop-furniture-5 | crane-plumbing-5 + shop-furniture-5 | cleaning-tool-4 |
  shop-storage-5 | shop-furniture-6 | cleaning-detergent-4 + toilet-paper-4

  shop-furniture-5 | crane-plumbing-5 + cleaning-tool-5 | toilet-paper-5 | shop-furniture-4 |
  crane-plumbing-4 + repair-tool-4 | crane-plumbing-4 | shop-furniture-6 + shop-storage-4 | toilet-paper-4 |
  crane-plumbing-5 | cleaning-tool-4 | repair-lighting-5 + repair-tool-5 | toilet-paper-4 |
  repair-tool-4 + cleaning-detergent-4 | cleaning-tool-4 | repair-lighting-5

  repair-tool-6 | crane-plumbing-5 + cleaning-tool-5 | toilet-paper-4 + repair-tool-3 + crane-plumbing-3 |
  repair-tool-4 | shop-furniture-4 + toilet-paper-4 | cleaning-tool-4 |
  crane-plumbing-5 + shop-furniture-4 | toilet-paper-4 | cleaning-tool-5 | shop-storage-4 |
  shop-furniture-6 + cleaning-detergent-4 | toilet-paper-4 | shop-storage-4 + crane-plumbing-4 |
  repair-tool-4 | repair-lighting-4 + shop-storage-4

  shop-furniture-5 | crane-plumbing-5 + repair-tool-5 | crane-plumbing-4 + shop-furniture-4 |
  sewing-curtains-4 | cabinet-transport-5 + crane-plumbing-3 + pinata-candy-3 | sewing-curtains-4 |
  cabinet-transport-5 + shop-furniture-5 | pinata-candy-4 | sewing-curtains-5 | repair-tool-4 |
  cabinet-transport-6 + pinata-candy-4 | sewing-curtains-4 | shop-storage-5 | shop-furniture-6 |
  crane-plumbing-5
`);
