import { orders } from './orders';

export const DesertHouseTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     1    -      1     -      -      - cabinet-transport-4
       2        2     4    3      2     2      2      2 shop-storage-6
       3        4     4    5      3     3      3      3 shop-furniture-7 + cabinet-transport-5 + sewing-curtains-6
       1        1     1    -      1     -      -      - design-food-5
       1        1     1    -      1     -      -      - design-tool-7
       1        1     1    -      1     -      -      - sewing-curtains-5
       1        1     1    1      1     -      -      1 repair-tool-5
       2        3     4    4      2     2      2      2 cleaning-tool-5 + repair-tool-7
       1        1     1    1      1     -      -      1 garden-statue-5
       2        2     4    3      2     2      2      2 garden-tool-8 + sewing-curtains-4
       1        1     2    1      1     1      1      1 cabinet-transport-6
       1        2     3    3      2     2      3      2 repair-lighting-5 + cleaning-detergent-5 + garden-statue-4
       2        4     4    4      2     2      3      3 crane-plumbing-6
       1        1     1    -      1     -      -      - cleaning-detergent-4
       2        2     4    3      2     2      2      2 garden-tool-7 + repair-tool-6
  plant-flower-4 | crane-plumbing-4 + garden-statue-5 extra | repair-lighting-5 extra | tree-apple-4 |
  plant-flower-5 + crane-plumbing-5 extra | garden-statue-4 extra | tree-apple-4 | repair-lighting-4 extra |
  plant-flower-4 extra | crane-plumbing-4 + garden-statue-4 | tree-apple-4 extra | design-food-4 extra |
  plant-flower-4 + crane-plumbing-3 + shop-storage-3 | tree-apple-4 extra | design-food-4 extra |
  tree-apple-4 | plant-flower-5 extra | plant-flower-4 | crane-plumbing-4 | tree-apple-4 + garden-statue-5 |
  tree-apple-4 | plant-flower-5 | crane-plumbing-4 | shop-storage-4 | design-food-5 | tree-apple-4 |
  repair-lighting-4 | garden-statue-5 | plant-flower-4 | crane-plumbing-4 | garden-tool-6 extra |
  design-tool-6 + plant-flower-4 extra | design-tool-6 extra | pinata-candy-4 |
  tree-apple-4 + garden-tool-5 | plant-flower-4 | repair-tool-5 | pinata-candy-4 | tree-apple-4 |
  garden-tool-4 + design-tool-3 + plant-flower-3 | pinata-candy-4 | tree-apple-4 | repair-tool-5 |
  sewing-curtains-4 | cabinet-transport-4 | sewing-curtains-4 | pinata-candy-5 | tree-apple-4 |
  design-tool-4 | tree-apple-4 + sewing-curtains-5 | pinata-candy-4 | garden-tool-5 | cabinet-transport-4 |
  tree-apple-4 | plant-flower-4 + pinata-candy-4 | garden-tool-4 | plant-flower-4 |
  garden-statue-4 + design-tool-3 + repair-lighting-3 | tree-apple-4 | plant-flower-4 | tree-apple-4 |
  tree-apple-4 | pinata-candy-4 | garden-tool-4 | design-tool-6 + design-food-4 extra | tree-apple-4 |
  pinata-candy-4 + sewing-curtains-4 | cabinet-transport-4 | design-food-4 |
  design-tool-4 + cabinet-transport-3 + sewing-curtains-3 | pinata-candy-4 | plant-flower-4 |
  garden-tool-5 + garden-statue-3 + sewing-curtains-3 | plant-flower-4 | tree-apple-4
`);
