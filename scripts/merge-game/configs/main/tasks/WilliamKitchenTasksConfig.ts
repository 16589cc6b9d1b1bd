import { orders } from './orders';

export const WilliamKitchenTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     1    -      1     -      -      - garden-statue-4
       1        1     1    1      1     -      1      1 sewing-curtains-5 + cleaning-detergent-5
       1        1     -    -      -     -      -      - design-tool-7
       1        1     -    -      -     -      -      - cleaning-tool-5
       1        1     1    1      1     -      1      1 repair-tool-4 + design-food-6
       1        1     1    1      1     -      -      1 shop-storage-5
       1        1     -    -      -     -      -      - design-food-5
       2        2     3    3      1     2      2      1 repair-lighting-5 + garden-tool-7
       1        1     -    -      -     -      -      - shop-furniture-4
       2        2     4    4      2     2      3      2 cabinet-transport-6 + shop-furniture-6 + repair-tool-5
       5        8     6    8      4     4      4      8 crane-plumbing-8
       2        2     3    3      2     2      2      2 tree-apple-5
       1        1     2    2      1     1      1      1 plant-flower-5
       1        1     2    2      1     1      1      1 design-tool-9 + garden-tool-6
       1        1     1    1      1     -      -      - cabinet-transport-5
  shop-furniture-5 | plant-flower-5 + tree-apple-4 extra | design-food-5 extra | garden-statue-5 |
  plant-flower-5 + shop-furniture-5 extra | tree-apple-4 extra |
  design-food-4 + shop-storage-4 + garden-statue-3 | plant-flower-4 extra | tree-apple-4 extra |
  repair-tool-5 | shop-storage-4 extra | design-food-4 extra | plant-flower-5 + tree-apple-4 |
  repair-tool-4 extra | garden-statue-4 extra | tree-apple-4 | plant-flower-5 + tree-apple-4 extra |
  plant-flower-4 extra | shop-furniture-4 | design-food-5 + plant-flower-5 + tree-apple-4 extra |
  repair-lighting-4 | garden-statue-5 | repair-tool-4 | plant-flower-4 | tree-apple-4 | repair-lighting-4 |
  shop-storage-4 | repair-tool-4 + shop-furniture-4 + design-food-3 | garden-statue-4 | shop-storage-4 |
  design-tool-5 | sewing-curtains-5 + shop-furniture-5 extra | crane-plumbing-4 | pinata-candy-4 |
  sewing-curtains-6 + pinata-candy-5 extra | design-tool-4 |
  crane-plumbing-4 + repair-tool-4 + sewing-curtains-3 | pinata-candy-4 | shop-furniture-4 |
  repair-lighting-5 | repair-tool-5 | crane-plumbing-4 |
  sewing-curtains-4 + pinata-candy-4 + repair-tool-3 | design-tool-4 | cabinet-transport-4 |
  sewing-curtains-4 | pinata-candy-4 + repair-tool-4 + crane-plumbing-3 | pinata-candy-4 |
  sewing-curtains-4 | design-food-6 + design-tool-6 extra | design-tool-5 |
  pinata-candy-5 + sewing-curtains-4 | design-tool-5 | repair-tool-4 | cabinet-transport-5 |
  pinata-candy-4 | sewing-curtains-4 | crane-plumbing-5 | shop-furniture-4 | design-food-4 | design-tool-5 |
  pinata-candy-5 + sewing-curtains-4 | sewing-curtains-4 | pinata-candy-4 |
  design-tool-6 + repair-tool-5 extra | crane-plumbing-4 | sewing-curtains-5 | pinata-candy-4 |
  repair-lighting-4 | repair-tool-4 + design-food-4 + shop-storage-3 | pinata-candy-4 | shop-furniture-4 |
  crane-plumbing-5 + repair-lighting-4 | repair-tool-4 | shop-storage-4 | garden-tool-6 extra |
  plant-flower-5 + tree-apple-4 | sewing-curtains-4 | tree-apple-4 | plant-flower-5 + garden-tool-5 extra |
  repair-tool-4 | pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 | plant-flower-4 |
  tree-apple-4 + pinata-candy-4 + sewing-curtains-3 | cabinet-transport-4 | plant-flower-4 | tree-apple-4 |
  repair-tool-4 | design-tool-4 | tree-apple-4 | plant-flower-5 | sewing-curtains-4 | pinata-candy-4 |
  plant-flower-5 + tree-apple-4 + garden-tool-4 extra | sewing-curtains-4 | plant-flower-5 + tree-apple-4 |
  cabinet-transport-4 | repair-lighting-4 | repair-tool-4 + plant-flower-4 + tree-apple-3 |
  garden-statue-4 | garden-tool-4 | repair-tool-5 | repair-lighting-4 | design-food-4 | plant-flower-4 |
  tree-apple-4 + design-tool-4 | repair-tool-4 | tree-apple-4 | plant-flower-5 + garden-tool-5 extra |
  design-tool-4 | plant-flower-5 | tree-apple-4 | repair-tool-4 | garden-tool-5 + garden-statue-4 |
  plant-flower-4 | tree-apple-4 | cabinet-transport-5 | sewing-curtains-4 | pinata-candy-4 | tree-apple-4 |
  plant-flower-5 | sewing-curtains-4 | pinata-candy-4 | plant-flower-5 | tree-apple-4 |
  tree-apple-4 + sewing-curtains-4 + pinata-candy-3 | plant-flower-4 | repair-lighting-4 | repair-tool-5 |
  tree-apple-4 | design-food-4 | design-tool-4 + plant-flower-4 + repair-lighting-3 | repair-tool-4 |
  cabinet-transport-4
`);
