import { orders } from './orders';

export const SurferBedroomTasksConfig = orders(`
   level          level                level level  level    level
  others pumpkins fruit dice lateDice sweets cards travel cocktail winter order
       1        1     1    1        -      1     -      -        -      - cabinet-transport-5
       2        3     4    4        -      2     2      3        -      3 crane-plumbing-6
       1        1     2    2        1      1     1      1        -      1 plant-flower-2 + garden-tool-7
       1        -     -    -        -      -     -      -        -      - cleaning-tool-3
       1        1     2    1        -      1     -      1        -      1 cabinet-transport-6
       1        1     2    1        -      1     -      1        -      1 crane-plumbing-4
       4        4     5    6        -      3     3      3        -      4 garden-statue-7 + crane-plumbing-5 + garden-statue-4
       1        1     1    1        -      1     -      -        -      - cleaning-tool-6
       1        1     1    -        -      1     -      -        -      - design-tool-7
       5        6     6    8        -      3     4      4        4      5 crane-plumbing-7 + cleaning-tool-5
       1        -     -    -        -      -     -      -        -      - design-tool-6
       1        2     3    2        -      1     1      1        -      1 plant-flower-5
       5        6     6    8        -      3     3      3        4      5 toilet-paper-7
       1        1     1    1        -      1     -      1        -      1 repair-tool-6
       1        1     2    1        -      1     1      2        -      1 tree-apple-2 + tree-apple-3
  shop-furniture-5 | tree-apple-4 + design-food-5 extra | shop-storage-5 extra | plant-flower-4 |
  plant-flower-5 + tree-apple-4 extra | shop-furniture-4 extra | cleaning-detergent-5 |
  shop-storage-4 extra | plant-flower-4 extra | tree-apple-4 + design-food-4 | shop-furniture-4 extra |
  shop-storage-4 extra | plant-flower-4 + tree-apple-4 | cleaning-detergent-4 extra |
  cleaning-tool-4 extra | plant-flower-4 | tree-apple-4 extra | tree-apple-4 extra | plant-flower-4 |
  shop-furniture-5 + cleaning-tool-5 extra | shop-storage-4 extra | tree-apple-4 | plant-flower-4 |
  cleaning-detergent-4 | cleaning-tool-4 + design-food-4 | tree-apple-4 | shop-storage-4 |
  shop-furniture-4 + cleaning-detergent-4 | cleaning-tool-5 | design-food-4 | design-tool-5 |
  sewing-curtains-5 | pinata-candy-4 | crane-plumbing-4 | pinata-candy-5 + design-tool-4 |
  sewing-curtains-4 | repair-lighting-4 + crane-plumbing-4 | pinata-candy-4 | shop-furniture-4 |
  sewing-curtains-4 + repair-tool-4 | shop-storage-4 | crane-plumbing-4 |
  shop-furniture-4 + sewing-curtains-4 | repair-lighting-4 | repair-tool-4 | sewing-curtains-4 |
  pinata-candy-4 + crane-plumbing-4 | shop-furniture-4 | repair-tool-4 |
  design-food-6 + design-tool-6 extra | design-tool-6 extra | design-tool-5 + pinata-candy-4 |
  sewing-curtains-4 | crane-plumbing-4 | shop-furniture-5 + shop-storage-4 | crane-plumbing-4 |
  repair-lighting-4 | repair-tool-5 | shop-furniture-4 | design-food-4
`);
