import { orders } from './orders';

export const AmusementParkTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       2        2     3    3      1     2      2      1 toilet-paper-4 + sewing-curtains-5 + cleaning-tool-7
       1        1     1    1      1     -      -      - cleaning-detergent-5
       1        -     -    -      -     -      -      - design-tool-6
       1        1     2    2      1     2      2      1 sewing-curtains-4 + shop-furniture-5 + shop-storage-5
       1        1     2    1      1     -      -      1 cabinet-transport-6
       2        2     4    4      2     2      2      2 repair-tool-7 + cleaning-tool-3 + repair-lighting-4
       1        1     -    -      -     -      -      - design-tool-7
       1        1     1    1      1     -      1      1 garden-tool-5 + garden-statue-5
       1        -     -    -      -     -      -      - design-tool-5
       5       15     6    8      5     5      5     15 crane-plumbing-9 + garden-tool-11 + shop-furniture-10 extra
       1        1     1    1      1     -      -      - shop-storage-4
       1        1     1    1      1     -      -      - tree-apple-3
       1        1     1    1      1     -      -      - repair-tool-5
       2        2     3    3      2     2      3      2 crane-plumbing-5 + cleaning-detergent-5 + cleaning-tool-4
       1        1     1    -      1     -      -      - shop-furniture-4
       1        1     1    1      1     -      -      - garden-tool-6
  repair-lighting-5 | toilet-paper-5 + garden-statue-5 extra | shop-storage-5 extra | plant-flower-4 |
  tree-apple-4 extra | design-food-5 extra | toilet-paper-4 + garden-statue-4 + shop-storage-3 |
  plant-flower-4 extra | design-food-4 extra | toilet-paper-5 + tree-apple-4 | repair-lighting-4 extra |
  plant-flower-4 extra | cleaning-detergent-5 + design-food-4 | tree-apple-4 | shop-storage-4 |
  toilet-paper-4 | plant-flower-5 + tree-apple-4 | garden-statue-4 | toilet-paper-4 |
  plant-flower-5 + tree-apple-4 | shop-storage-4 | plant-flower-5 + toilet-paper-4 | design-food-4 |
  tree-apple-4 | garden-statue-5 + plant-flower-4 | toilet-paper-4 | repair-lighting-4 | tree-apple-4 |
  shop-storage-4 | cleaning-detergent-4 | cleaning-tool-6 extra | crane-plumbing-5 + toilet-paper-4 |
  plant-flower-4 | tree-apple-4 | crane-plumbing-6 + cleaning-tool-5 extra | toilet-paper-4 |
  plant-flower-5 + tree-apple-4 | garden-tool-4 | crane-plumbing-4 | toilet-paper-5 | plant-flower-4 |
  tree-apple-4 | shop-furniture-5 | garden-tool-4 | toilet-paper-4 | plant-flower-4 |
  crane-plumbing-5 + tree-apple-4 | toilet-paper-4 | cleaning-tool-4 |
  plant-flower-5 + crane-plumbing-5 extra | tree-apple-4 | toilet-paper-5 + cleaning-tool-4 |
  plant-flower-4 | crane-plumbing-4 | tree-apple-4 + toilet-paper-4 + garden-tool-3 | plant-flower-4 |
  crane-plumbing-4 | tree-apple-4 | repair-tool-4 | shop-storage-4 | tree-apple-4 |
  plant-flower-4 + crane-plumbing-4 + shop-furniture-3 | toilet-paper-4 | tree-apple-4 |
  plant-flower-5 + crane-plumbing-5 extra | shop-furniture-4 |
  toilet-paper-4 + tree-apple-4 + plant-flower-3 | crane-plumbing-4 | garden-tool-4 |
  repair-tool-5 + repair-lighting-4 | tree-apple-4 | crane-plumbing-4 |
  plant-flower-4 + garden-tool-4 + garden-statue-3 | repair-tool-4 | cleaning-tool-4 | sewing-curtains-4 |
  crane-plumbing-5 + pinata-candy-4 | pinata-candy-4 | crane-plumbing-4 |
  sewing-curtains-6 + cabinet-transport-5 extra | cleaning-detergent-4 | pinata-candy-5 + toilet-paper-4 |
  crane-plumbing-4 | cleaning-tool-4 | shop-storage-5 | shop-furniture-5 | toilet-paper-4 |
  crane-plumbing-5 + shop-furniture-5 extra | pinata-candy-4 | cleaning-tool-4
`);
