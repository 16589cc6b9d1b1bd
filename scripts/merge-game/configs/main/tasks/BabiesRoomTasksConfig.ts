import { orders } from './orders';

export const BabiesRoomTasksConfig = orders(`
   level          level       level level    level
  others pumpkins fruit dice sweets cards cocktail winter order
       1        1     -    -      -     -        -      - design-tool-7
       1        1     -    -      -     -        -      - cleaning-tool-5
       1        1     2    1      1     -        -      1 repair-tool-6
       1        1     2    2      1     1        -      1 garden-statue-5 + cleaning-tool-7
       2        2     3    3      2     2        -      2 tree-apple-5
       5        5     5    7      3     3        -      4 repair-tool-8 + repair-lighting-5
       2        3     4    4      2     2        -      2 garden-tool-8 + shop-furniture-6
       2        3     4    4      2     2        -      2 crane-plumbing-6
       1        1     1    1      1     -        -      - design-tool-8
       5        6     6    8      3     4        4      5 shop-furniture-8 + design-food-6 + shop-storage-6
       1        -     -    -      -     -        -      - design-tool-6
       1        1     2    2      1     1        -      1 garden-tool-7 + garden-statue-5
       1        1     1    1      1     -        -      - cleaning-tool-6
       2        2     3    4      2     2        -      2 cleaning-detergent-5 + cleaning-tool-8
       1        2     3    3      1     2        -      1 plant-flower-5 + design-food-5
  garden-statue-5 | crane-plumbing-5 extra | plant-flower-4 extra | shop-storage-5 |
  toilet-paper-6 + cleaning-detergent-5 extra | repair-lighting-5 extra |
  design-food-5 + crane-plumbing-4 + plant-flower-3 extra | cleaning-detergent-4 extra |
  toilet-paper-4 extra | repair-lighting-5 + garden-statue-4 | plant-flower-4 extra | shop-storage-4 extra |
  toilet-paper-5 + tree-apple-4 | crane-plumbing-4 extra | design-food-4 extra | crane-plumbing-4 |
  plant-flower-5 extra | tree-apple-4 extra | toilet-paper-4 | toilet-paper-6 + crane-plumbing-5 extra |
  plant-flower-4 extra | tree-apple-4 | cleaning-detergent-4 extra | toilet-paper-4 extra |
  crane-plumbing-5 + plant-flower-4 | tree-apple-4 extra | garden-statue-4 extra | toilet-paper-5 |
  crane-plumbing-4 extra | repair-lighting-4 extra | tree-apple-4 |
  plant-flower-4 + toilet-paper-4 + sewing-curtains-3 extra | pinata-candy-4 | tree-apple-4 |
  toilet-paper-6 + plant-flower-5 extra | cleaning-detergent-4 | pinata-candy-5 | sewing-curtains-4 |
  cabinet-transport-4 | toilet-paper-5 | tree-apple-4 | sewing-curtains-4 | design-food-5 | design-tool-5 |
  cabinet-transport-4 | toilet-paper-4 | tree-apple-4 | design-tool-4 | tree-apple-4 |
  cabinet-transport-7 extra | pinata-candy-4 | toilet-paper-5 + sewing-curtains-4 | tree-apple-4 |
  pinata-candy-4 | sewing-curtains-5 | toilet-paper-4 | design-tool-4 |
  design-food-5 + design-tool-5 extra | pinata-candy-4 | sewing-curtains-4 | design-tool-5 |
  pinata-candy-5 | sewing-curtains-4 | toilet-paper-4 | tree-apple-4 + garden-statue-5 | garden-tool-5 |
  plant-flower-4 + sewing-curtains-4 + garden-tool-3 | toilet-paper-4 | pinata-candy-4 |
  tree-apple-4 + plant-flower-4 | design-tool-4 | sewing-curtains-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | cleaning-tool-5 | toilet-paper-4 | crane-plumbing-4 |
  toilet-paper-5 | garden-tool-4 | toilet-paper-4 | cleaning-tool-6 + crane-plumbing-5 extra |
  plant-flower-4 | garden-tool-5 + tree-apple-4 + cleaning-detergent-3 extra | toilet-paper-4 |
  plant-flower-4 | tree-apple-4 | garden-statue-4 | shop-storage-4 | toilet-paper-5 + plant-flower-4 |
  tree-apple-4 | garden-tool-4 | toilet-paper-4 | cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 |
  garden-statue-6 + garden-tool-6 extra | garden-tool-6 extra | plant-flower-5 | tree-apple-4 |
  cleaning-tool-4 | toilet-paper-5 | garden-tool-5 | plant-flower-4 | tree-apple-4 + plant-flower-4 |
  toilet-paper-4 | shop-furniture-4 | toilet-paper-4 | tree-apple-4 + plant-flower-4 | tree-apple-4 |
  cleaning-tool-4 | garden-tool-6 + toilet-paper-5 extra | garden-statue-4 | tree-apple-4 | plant-flower-4 |
  design-tool-4 | garden-tool-4 + crane-plumbing-4 + tree-apple-3 | shop-furniture-4 | shop-storage-4 |
  cleaning-tool-5 | crane-plumbing-4 | cleaning-detergent-4 | toilet-paper-4 |
  tree-apple-4 + shop-furniture-4 | toilet-paper-4 | cleaning-tool-4 |
  garden-statue-6 + garden-tool-6 extra | garden-tool-5 | plant-flower-5 | tree-apple-4 | plant-flower-4 |
  crane-plumbing-5 | garden-tool-5 | plant-flower-4 | tree-apple-4 + shop-furniture-4 | crane-plumbing-4 |
  shop-storage-4
`);
