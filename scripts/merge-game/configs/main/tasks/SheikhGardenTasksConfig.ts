import { orders } from './orders';

export const SheikhGardenTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        -     -    -      -     -      -      - pinata-candy-2
       1        -     -    -      -     -      -      - design-tool-5
       1        2     3    2      2     2      2      2 garden-statue-6 + sewing-curtains-4 + shop-furniture-4
       1        -     -    -      -     -      -      - design-tool-6
       1        2     4    3      2     2      3      2 crane-plumbing-5 + design-food-5
       1        1     1    -      1     1      1      - plant-flower-3
       1        1     2    2      1     1      1      2 garden-tool-6 + repair-lighting-5
       1        1     1    1      1     1      1      1 toilet-paper-3
       1        1     1    -      1     -      -      - repair-tool-4
       1        1     1    1      1     1      1      1 cleaning-tool-6
       1        1     2    2      1     1      1      2 toilet-paper-5
       1        1     3    1      1     1      1      1 garden-tool-7
       1        1     2    2      1     1      1      2 design-tool-4 + shop-furniture-5 + garden-statue-5
       1        -     -    -      -     -      -      - design-tool-6
       1        1     1    -      1     -      -      - cleaning-detergent-4
       2        4     4    4      2     2      3      3 repair-tool-7 + cleaning-tool-5
       1        -     -    -      -     -      -      - cleaning-detergent-3
  crane-plumbing-3 | plant-flower-5 extra | tree-apple-4 extra | sewing-curtains-3 |
  plant-flower-5 + crane-plumbing-4 extra | pinata-candy-3 | tree-apple-4 | sewing-curtains-4 |
  plant-flower-4 | shop-storage-5 | shop-furniture-4 | pinata-candy-3 | tree-apple-4 | crane-plumbing-4 |
  repair-lighting-4 | crane-plumbing-4 | plant-flower-5 | tree-apple-4 | shop-furniture-3 | plant-flower-5 |
  crane-plumbing-3 | tree-apple-4 + pinata-candy-3 | cabinet-transport-4 | plant-flower-3 |
  crane-plumbing-4 + tree-apple-3 | shop-furniture-4 | sewing-curtains-3 |
  pinata-candy-4 + cabinet-transport-3 | crane-plumbing-3 | sewing-curtains-3
`);
