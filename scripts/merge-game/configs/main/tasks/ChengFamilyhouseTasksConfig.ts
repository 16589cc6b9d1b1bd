import { orders } from './orders';

export const ChengFamilyhouseTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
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
  garden-tool-5 | sewing-curtains-5 extra | pinata-candy-4 extra | repair-lighting-5 |
  pinata-candy-5 + garden-tool-5 extra | sewing-curtains-4 extra | pinata-candy-5 |
  repair-lighting-4 extra | plant-flower-4 extra | design-food-5 | sewing-curtains-4 extra |
  pinata-candy-4 extra | repair-lighting-4 + tree-apple-4 | plant-flower-4 extra | tree-apple-4 extra |
  sewing-curtains-4 | pinata-candy-4 + plant-flower-4 extra | garden-tool-4 extra | tree-apple-4 |
  sewing-curtains-5 + pinata-candy-5 extra | plant-flower-4 | garden-tool-6 + garden-statue-4 extra |
  sewing-curtains-4 | pinata-candy-4 | plant-flower-5 | garden-tool-4 | garden-statue-4 |
  tree-apple-4 + repair-lighting-4 | tree-apple-4 | design-food-4 | design-tool-6 extra |
  shop-furniture-5 + design-tool-6 extra | toilet-paper-4 | crane-plumbing-4 |
  toilet-paper-5 + design-tool-5 extra | shop-furniture-4 |
  tree-apple-4 + crane-plumbing-3 + cleaning-detergent-3 | toilet-paper-4 | garden-tool-4 |
  tree-apple-4 + crane-plumbing-4 | design-tool-5 | cleaning-detergent-4 | plant-flower-4 + garden-tool-5 |
  garden-statue-4 | garden-tool-5 | toilet-paper-4 | plant-flower-4 + garden-tool-4 | garden-statue-4 |
  crane-plumbing-4 | toilet-paper-5 + shop-furniture-5 extra | plant-flower-4 |
  design-tool-4 + garden-tool-3 + crane-plumbing-3 | garden-statue-4 | shop-storage-4 |
  shop-furniture-4 + garden-tool-3 + crane-plumbing-3 | design-tool-4 | shop-storage-4 |
  shop-furniture-5 + design-food-4 | crane-plumbing-4 | design-tool-4 | crane-plumbing-4 | garden-tool-5 |
  shop-furniture-4 | design-tool-4 | design-food-6 + design-tool-6 extra | design-tool-6 extra |
  crane-plumbing-4 + toilet-paper-3 + design-tool-3 | plant-flower-4 | garden-tool-5 | tree-apple-4 |
  garden-statue-4 | plant-flower-4 | tree-apple-4 + shop-furniture-4 | toilet-paper-4 | garden-statue-4
`);
