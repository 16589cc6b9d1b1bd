import { orders } from './orders';

export const GenderPartyTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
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
  shop-furniture-5 | toilet-paper-4 + crane-plumbing-4 + garden-tool-3 extra | plant-flower-4 |
  tree-apple-4 | toilet-paper-6 extra | cleaning-detergent-5 | crane-plumbing-5 | shop-furniture-4 |
  tree-apple-4 | toilet-paper-5 + plant-flower-4 | garden-tool-4 | crane-plumbing-4 |
  design-food-5 + cleaning-detergent-4 | toilet-paper-4 | shop-furniture-4 | crane-plumbing-4 |
  toilet-paper-4 + plant-flower-4 + tree-apple-3 | toilet-paper-4 | crane-plumbing-4 | garden-tool-7 extra |
  plant-flower-4 | tree-apple-4 | garden-statue-4 | toilet-paper-4 |
  shop-furniture-4 + plant-flower-4 + crane-plumbing-3 | tree-apple-4 | garden-statue-4 |
  toilet-paper-4 + cleaning-detergent-4 + plant-flower-3 | tree-apple-4 | garden-tool-4 | toilet-paper-4 |
  toilet-paper-5 + design-tool-4 | cleaning-tool-4 | tree-apple-4 |
  toilet-paper-5 + garden-statue-5 + plant-flower-4 extra | garden-tool-4 | tree-apple-4 | plant-flower-4 |
  toilet-paper-4 | cleaning-tool-5 | garden-tool-4 | tree-apple-4 | design-tool-5 | plant-flower-4 |
  crane-plumbing-4 | toilet-paper-4 | tree-apple-4 | shop-furniture-4 | crane-plumbing-4 |
  design-food-6 + design-tool-6 extra | design-tool-6 extra | toilet-paper-5 + tree-apple-4 |
  crane-plumbing-4 | shop-furniture-4 | design-tool-5 + toilet-paper-4 | plant-flower-4 | garden-tool-5 |
  tree-apple-4 + garden-statue-4 | plant-flower-4 | garden-tool-4 | tree-apple-4 | toilet-paper-5 |
  garden-tool-4 | plant-flower-4 | shop-storage-6 + shop-furniture-6 extra | shop-furniture-5 |
  crane-plumbing-5 + tree-apple-4 | crane-plumbing-4 | cleaning-detergent-4 |
  toilet-paper-5 + shop-furniture-4 | cleaning-tool-4 | crane-plumbing-4 | plant-flower-5 | garden-tool-5 |
  garden-statue-4 | garden-tool-5 | tree-apple-4 + crane-plumbing-4 | repair-tool-4 | shop-furniture-4 |
  garden-statue-6 + garden-tool-6 extra | tree-apple-4 |
  plant-flower-4 + garden-tool-5 + crane-plumbing-3 extra | plant-flower-4 | tree-apple-4 |
  toilet-paper-5 + cleaning-tool-4 | repair-tool-4 | plant-flower-4 | tree-apple-4 + toilet-paper-4 |
  cleaning-tool-4 | shop-furniture-4 | garden-tool-4 | tree-apple-4 | crane-plumbing-4 | plant-flower-4 |
  cleaning-tool-7 extra | toilet-paper-4 | tree-apple-4 + cleaning-detergent-5 | garden-tool-4 |
  toilet-paper-4 | crane-plumbing-5 + shop-furniture-4 | cleaning-detergent-4 | tree-apple-4 |
  toilet-paper-5 + shop-storage-4 | shop-furniture-4 | plant-flower-4
`);
