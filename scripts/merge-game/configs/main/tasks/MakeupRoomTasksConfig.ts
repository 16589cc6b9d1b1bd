import { orders } from './orders';

export const MakeupRoomTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     -    -      -     -      -      - cleaning-tool-5
       1        1     1    1      1     -      -      - garden-statue-5
       1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-4
       1        1     1    1      1     -      -      - garden-tool-6
       1        -     -    -      -     -      -      - design-tool-5
       1        1     1    1      1     -      -      - garden-statue-4 + garden-tool-5
       1        1     1    1      1     -      -      - repair-tool-5
       1        1     -    -      -     -      -      - design-food-4 + design-tool-6
       1        1     2    1      1     -      -      1 cabinet-transport-6
       1        1     2    2      1     1      1      1 crane-plumbing-5
       1        -     -    -      -     -      -      - sewing-curtains-4
       1        1     -    -      -     -      -      - repair-lighting-3
       2        2     4    4      2     2      3      2 repair-tool-6 + cleaning-tool-6 + garden-tool-7
       1        1     -    -      -     -      -      - pinata-candy-3
       1        1     1    1      1     -      -      - cabinet-transport-5
       1        1     2    2      1     1      1      1 cleaning-detergent-5 + shop-furniture-6
       1        1     1    -      1     -      -      - repair-tool-4
       1        1     2    2      1     1      1      1 cleaning-detergent-4 + cleaning-tool-7
  crane-plumbing-4 | plant-flower-5 + tree-apple-4 extra | toilet-paper-4 extra | shop-storage-4 |
  toilet-paper-6 + plant-flower-5 extra | tree-apple-4 extra | crane-plumbing-5 | garden-statue-4 |
  toilet-paper-4 | shop-storage-5 + shop-furniture-4 | tree-apple-4 | crane-plumbing-4 |
  toilet-paper-5 + design-food-4 | cleaning-detergent-4 | shop-furniture-4 | crane-plumbing-4 |
  toilet-paper-4 + tree-apple-4 + plant-flower-3 | toilet-paper-4 | crane-plumbing-4 |
  tree-apple-4 + cleaning-detergent-5 | plant-flower-4 | toilet-paper-5 + garden-statue-4 | tree-apple-4 |
  design-food-4 | design-tool-5 | toilet-paper-4 | garden-statue-4 | plant-flower-5 + tree-apple-4 |
  design-tool-4 | shop-furniture-4 | cleaning-tool-5 |
  garden-tool-5 + toilet-paper-4 + cleaning-tool-3 extra | tree-apple-4 | plant-flower-4 |
  tree-apple-4 + toilet-paper-5 | garden-tool-4 | crane-plumbing-5 + cleaning-tool-4 | shop-furniture-4 |
  toilet-paper-4 | tree-apple-4 + crane-plumbing-4 | shop-storage-4 | shop-furniture-4 | plant-flower-5 |
  garden-tool-5 | garden-statue-4 | toilet-paper-4 | tree-apple-4 | garden-tool-4 | toilet-paper-4 |
  cleaning-tool-5 + tree-apple-4 + plant-flower-4 extra | garden-tool-4 | crane-plumbing-5 |
  shop-furniture-4 | tree-apple-4 | garden-statue-5 + garden-tool-5 extra | shop-storage-4 |
  shop-furniture-4 | plant-flower-5 | tree-apple-4 | garden-tool-5 | tree-apple-4 |
  tree-apple-4 + garden-tool-4 | toilet-paper-4 | plant-flower-4 | design-food-6 + design-tool-6 extra |
  design-tool-5 | tree-apple-4 | design-tool-5 | garden-tool-4 | toilet-paper-5 + cleaning-tool-4 |
  crane-plumbing-4 | shop-furniture-4 | cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 |
  crane-plumbing-4
`);
