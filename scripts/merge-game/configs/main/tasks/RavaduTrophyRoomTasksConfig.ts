import { orders } from './orders';

export const RavaduTrophyRoomTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     -    -      1     -      -      - design-tool-3 + design-tool-7
       4        3     4    6      2     2      3      3 shop-storage-7
       1        1     1    1      1     -      -      - cleaning-detergent-5
       1        1     1    1      1     -      -      - cleaning-tool-6
       5        5     5    8      3     3      3      5 repair-tool-7 + garden-tool-9
       1        1     1    1      1     -      -      - design-food-6 + design-food-2
       4        4     4    6      3     3      3      4 toilet-paper-5 + crane-plumbing-6
       1        1     1    1      1     -      -      1 cabinet-transport-5
       2        2     3    3      2     1      2      2 cabinet-transport-7 + pinata-candy-2
       2        2     3    3      2     1      1      2 garden-statue-7
       1        1     2    1      1     -      -      - shop-furniture-6
       3        4     4    5      2     3      3      3 repair-tool-4 + toilet-paper-6
       1        1     2    1      1     -      -      1 sewing-curtains-7
       1        1     1    1      1     -      -      1 repair-lighting-5
       1        -     -    -      -     -      -      - cleaning-detergent-3
  shop-furniture-5 | plant-flower-4 + crane-plumbing-4 + shop-furniture-3 extra | pinata-candy-4 extra |
  repair-lighting-4 | plant-flower-5 + crane-plumbing-5 extra | tree-apple-4 extra | pinata-candy-5 |
  tree-apple-4 extra | plant-flower-4 extra | crane-plumbing-5 | shop-furniture-4 extra |
  pinata-candy-4 extra | tree-apple-4 + plant-flower-4 | crane-plumbing-4 extra | repair-lighting-4 extra |
  crane-plumbing-4 | pinata-candy-5 + plant-flower-4 extra | tree-apple-4 | pinata-candy-4 |
  crane-plumbing-6 extra | plant-flower-4 | tree-apple-4 + shop-furniture-4 | pinata-candy-4 |
  crane-plumbing-4 | plant-flower-4 + tree-apple-4 + shop-furniture-3 | pinata-candy-4 | crane-plumbing-4 |
  plant-flower-5 | tree-apple-4 | repair-lighting-4 | repair-tool-5 | crane-plumbing-5 | sewing-curtains-4 |
  pinata-candy-4 | cabinet-transport-7 extra | repair-tool-4 | crane-plumbing-5 + sewing-curtains-4 |
  pinata-candy-4 | design-tool-4 | sewing-curtains-5 + crane-plumbing-4 | pinata-candy-4 |
  cabinet-transport-4 | design-food-5 + design-tool-5 extra | sewing-curtains-4 | design-tool-5 |
  pinata-candy-4 | sewing-curtains-5 | crane-plumbing-4 | sewing-curtains-4 |
  pinata-candy-5 + sewing-curtains-5 + design-tool-4 extra | crane-plumbing-4 |
  repair-tool-5 + pinata-candy-4 | sewing-curtains-4 | repair-lighting-4 |
  shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 | repair-tool-4 |
  shop-furniture-4 + pinata-candy-4 + cabinet-transport-3 | crane-plumbing-4 | design-tool-4 |
  sewing-curtains-4 | pinata-candy-5 + crane-plumbing-4 | pinata-candy-4 | shop-furniture-4 |
  sewing-curtains-5 + repair-lighting-5 + repair-tool-5 extra | pinata-candy-4 |
  crane-plumbing-5 + sewing-curtains-4 | repair-tool-5 | shop-furniture-4 |
  design-food-4 + design-tool-4 + pinata-candy-3 | sewing-curtains-4 | shop-storage-4 |
  crane-plumbing-5 + shop-furniture-4 | design-tool-4 | repair-tool-4 | garden-statue-5 | plant-flower-5 |
  tree-apple-4 | sewing-curtains-4 | plant-flower-5 + garden-statue-5 extra | tree-apple-4 |
  pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 | plant-flower-5 | tree-apple-4 |
  pinata-candy-4 | sewing-curtains-5 + cabinet-transport-4 | repair-tool-4 | tree-apple-4 | tree-apple-4 |
  sewing-curtains-5 | tree-apple-4 | pinata-candy-4 | plant-flower-5 + garden-statue-5 extra |
  garden-tool-4 | tree-apple-4 | sewing-curtains-4 | plant-flower-4 | pinata-candy-5 + cabinet-transport-4 |
  garden-tool-4 | sewing-curtains-4 | tree-apple-4 + repair-lighting-4 | repair-tool-4 |
  cabinet-transport-4 | tree-apple-4 | sewing-curtains-4 + pinata-candy-4 + plant-flower-3 | tree-apple-4 |
  garden-tool-4 | repair-tool-7 extra | repair-lighting-5 | sewing-curtains-5 | pinata-candy-4 |
  cabinet-transport-5 | tree-apple-4 | repair-lighting-4 | sewing-curtains-4 |
  plant-flower-5 + garden-tool-4 | cabinet-transport-4 | pinata-candy-4 | tree-apple-4 |
  sewing-curtains-4 + plant-flower-4 + pinata-candy-3 | tree-apple-4 | garden-tool-4 |
  garden-statue-5 + design-tool-5 + garden-tool-4 extra | tree-apple-4 | sewing-curtains-5 |
  pinata-candy-4 | cabinet-transport-4 | design-food-5 | design-tool-4 | garden-tool-4 | tree-apple-4 |
  cabinet-transport-4 | pinata-candy-4 | tree-apple-4 | design-tool-5 | sewing-curtains-4 | tree-apple-4 |
  pinata-candy-5 + cabinet-transport-5 extra | sewing-curtains-4 |
  pinata-candy-4 + tree-apple-4 + plant-flower-3 | cabinet-transport-4 | sewing-curtains-4 | garden-tool-5 |
  garden-statue-4 | design-food-4 | design-tool-5 | pinata-candy-4 | garden-tool-4 | cleaning-tool-5 |
  toilet-paper-5 + sewing-curtains-4 | cleaning-tool-4 | design-tool-4 | garden-tool-7 extra |
  plant-flower-4 | garden-statue-5 + plant-flower-4 + tree-apple-3 extra | tree-apple-4 | toilet-paper-4 |
  garden-statue-5 | garden-tool-4 | plant-flower-4 | tree-apple-4 + cleaning-tool-4 + sewing-curtains-3 |
  design-food-4 | design-tool-4 | plant-flower-4 | tree-apple-4 | cleaning-tool-4 | garden-tool-4 |
  toilet-paper-6 + plant-flower-5 extra | tree-apple-4 | cleaning-tool-5 | cleaning-detergent-4 |
  toilet-paper-4 | pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 | tree-apple-4 |
  plant-flower-5 + pinata-candy-4 | sewing-curtains-4 | cabinet-transport-4
`);
