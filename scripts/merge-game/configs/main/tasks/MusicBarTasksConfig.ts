import { orders } from './orders';

export const MusicBarTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
       1        1     1    1      1     -      - cleaning-tool-6
       1        -     -    -      -     -      - design-food-4
       1        1     1    1      1     -      - repair-lighting-4
       1        1     1    1      1     -      - cleaning-detergent-5
       2        2     3    3      2     1      2 cleaning-tool-8
       1        1     2    2      1     1      1 shop-furniture-6 + shop-furniture-5
       1        1     1    1      1     -      1 shop-storage-5
       1        1     -    -      -     -      - cleaning-tool-5
       1        1     2    2      1     1      1 cabinet-transport-5 + garden-tool-7
       1        -     -    -      -     -      - sewing-curtains-4
       2        2     4    3      2     1      2 cabinet-transport-7
       5        5     5    8      3     3      5 crane-plumbing-7
       1        1     1    1      1     -      - garden-tool-6
       4        4     4    6      2     3      3 shop-storage-6 + shop-furniture-7
       1        1     -    -      -     -      - design-tool-7
       1        1     1    1      1     -      1 toilet-paper-4
  cleaning-detergent-5 | sewing-curtains-4 + plant-flower-4 + pinata-candy-3 extra | toilet-paper-4 extra |
  cleaning-detergent-4 | garden-statue-5 + sewing-curtains-5 + plant-flower-4 extra | toilet-paper-4 extra |
  pinata-candy-5 + tree-apple-4 | garden-statue-4 extra | plant-flower-4 extra | toilet-paper-5 |
  sewing-curtains-4 extra | tree-apple-4 extra | pinata-candy-5 | design-food-4 extra |
  cleaning-detergent-4 extra | toilet-paper-4 | pinata-candy-5 extra | sewing-curtains-4 extra |
  plant-flower-4 | tree-apple-4 + toilet-paper-5 extra | pinata-candy-4 | sewing-curtains-5 |
  plant-flower-4 | tree-apple-4 | toilet-paper-5 | pinata-candy-4 | sewing-curtains-4 | garden-statue-5 |
  tree-apple-4 | toilet-paper-4 | toilet-paper-4 | tree-apple-4 | crane-plumbing-4 | shop-furniture-4 |
  toilet-paper-6 + repair-lighting-5 extra | tree-apple-4 | crane-plumbing-5 + cleaning-detergent-4 |
  toilet-paper-4 | repair-tool-4 | plant-flower-5 + garden-tool-5 extra | garden-statue-4 |
  crane-plumbing-4 | toilet-paper-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | shop-furniture-4 |
  tree-apple-4 | toilet-paper-5 + garden-tool-4 | toilet-paper-4 | tree-apple-4 | cleaning-tool-7 extra |
  cleaning-detergent-4 | garden-tool-5 + toilet-paper-4 | crane-plumbing-4 | garden-statue-4 |
  cleaning-detergent-5 + plant-flower-4 | garden-tool-5 | toilet-paper-4 | tree-apple-4 | garden-statue-4 |
  plant-flower-4 | toilet-paper-4 | toilet-paper-5 + garden-tool-4 | plant-flower-4 | tree-apple-4 |
  repair-tool-7 extra | repair-lighting-5 | toilet-paper-5 + garden-tool-4 | tree-apple-4 | plant-flower-4 |
  garden-statue-5 + garden-tool-5 extra | repair-lighting-4 | tree-apple-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | cleaning-tool-5 | garden-tool-5
`);
