import { orders } from './orders';

export const ChaletOutsideTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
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
  shop-furniture-5 | crane-plumbing-5 extra | toilet-paper-4 extra | garden-statue-5 |
  plant-flower-5 + tree-apple-4 extra | design-food-5 extra | cleaning-detergent-5 + crane-plumbing-4 |
  garden-statue-4 extra | shop-furniture-4 extra | design-food-4 + cleaning-detergent-4 |
  toilet-paper-4 extra | plant-flower-4 extra | tree-apple-4 + shop-furniture-3 + garden-statue-3 |
  toilet-paper-4 extra | crane-plumbing-4 | toilet-paper-4 | crane-plumbing-4 + tree-apple-4 |
  plant-flower-4 | design-food-4 | toilet-paper-5 + crane-plumbing-4 | tree-apple-4 |
  plant-flower-4 + garden-statue-4 | toilet-paper-4 | crane-plumbing-4 | tree-apple-4 + plant-flower-4 |
  cleaning-detergent-4 | shop-furniture-4 | design-food-4 + crane-plumbing-4 | plant-flower-4 |
  toilet-paper-4 | crane-plumbing-4 | toilet-paper-4 + tree-apple-4 | plant-flower-4 | tree-apple-4 |
  crane-plumbing-5 + toilet-paper-5 extra | plant-flower-4 | cleaning-detergent-5 | cleaning-tool-4 |
  tree-apple-4 | toilet-paper-4 + cleaning-tool-3 + plant-flower-3 | crane-plumbing-4 | tree-apple-4 |
  toilet-paper-5 | shop-furniture-4 | plant-flower-4 | plant-flower-4 | toilet-paper-5 | tree-apple-4 |
  crane-plumbing-4 | plant-flower-5 + toilet-paper-4 | cleaning-tool-4 | tree-apple-4 + crane-plumbing-4 |
  plant-flower-4 | toilet-paper-4 | cleaning-tool-5 | tree-apple-4 | cleaning-detergent-4 |
  plant-flower-4 + garden-statue-4 | garden-tool-4 | tree-apple-4 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-3 + plant-flower-3 | toilet-paper-4 | tree-apple-4 |
  toilet-paper-5 + cleaning-tool-5 extra | plant-flower-4 | crane-plumbing-4 + shop-furniture-4 |
  tree-apple-4 | toilet-paper-4 | shop-storage-4 + crane-plumbing-4 | shop-furniture-4 | tree-apple-4 |
  garden-tool-4 + plant-flower-3 + cleaning-detergent-3 | crane-plumbing-4 | garden-statue-4
`);
