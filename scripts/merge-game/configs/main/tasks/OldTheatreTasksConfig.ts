import { orders } from './orders';

export const OldTheatreTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        -     -    -      -     -      -      - design-tool-6
       1        1     1    -      1     -      -      - cleaning-tool-5 + cleaning-tool-4
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     2    2      1     2      2      1 cleaning-detergent-5 + cleaning-detergent-4 + garden-tool-6
       1        1     2    1      1     -      1      1 tree-apple-4
       2        2     4    4      2     2      2      2 repair-tool-7 + repair-lighting-4
       1        1     3    2      1     1      1      1 garden-tool-7 + design-food-5
       2        2     3    3      1     2      2      1 shop-furniture-5 + crane-plumbing-5
       1        1     -    -      -     -      -      - design-tool-7
       3        3     4    5      2     3      3      3 shop-furniture-7 + shop-storage-5 + cleaning-tool-5
       1        -     -    -      -     -      -      - design-tool-5
       1        1     1    1      1     -      1      1 repair-tool-5 + garden-statue-4
       1        1     -    -      -     -      -      - plant-flower-3
       1        1     2    2      1     2      2      1 cleaning-tool-7 + shop-furniture-6
       3        3     4    5      2     3      3      2 plant-flower-4 + design-food-6 + garden-tool-8
       1        1     1    1      1     -      -      1 garden-statue-5
  tree-apple-4 | repair-lighting-5 + garden-statue-5 + shop-storage-3 extra | plant-flower-4 extra |
  tree-apple-4 | toilet-paper-6 + crane-plumbing-5 extra | garden-statue-4 extra |
  plant-flower-5 + cleaning-detergent-5 extra | toilet-paper-4 extra | shop-storage-4 extra |
  crane-plumbing-5 | plant-flower-4 extra | tree-apple-4 extra | toilet-paper-5 + cleaning-detergent-4 |
  crane-plumbing-4 extra | repair-lighting-4 extra | crane-plumbing-4 |
  plant-flower-5 + tree-apple-4 extra | toilet-paper-4 extra | garden-statue-4 |
  crane-plumbing-6 + plant-flower-5 extra | tree-apple-4 extra |
  toilet-paper-4 + shop-storage-4 + cleaning-detergent-3 | crane-plumbing-4 extra | plant-flower-4 |
  toilet-paper-5 | tree-apple-4 | garden-statue-4 | crane-plumbing-5 | plant-flower-4 | toilet-paper-4 |
  crane-plumbing-4 | toilet-paper-5 + pinata-candy-4 | toilet-paper-4 | crane-plumbing-4 |
  shop-storage-6 + shop-furniture-6 extra | shop-furniture-5 | toilet-paper-5 + crane-plumbing-4 |
  pinata-candy-4 | sewing-curtains-4 | shop-furniture-4 + toilet-paper-4 + cleaning-detergent-3 |
  crane-plumbing-4 | shop-storage-4 | shop-furniture-5 + cabinet-transport-4 + repair-lighting-3 extra |
  repair-tool-4 | cleaning-detergent-4 | crane-plumbing-4 |
  toilet-paper-4 + cleaning-tool-4 + shop-furniture-3 | crane-plumbing-4 | toilet-paper-4 |
  crane-plumbing-6 + cleaning-tool-5 extra | shop-furniture-4 | pinata-candy-5 | sewing-curtains-4 |
  toilet-paper-4 | crane-plumbing-5 | cabinet-transport-4 | pinata-candy-4 | sewing-curtains-5 |
  toilet-paper-4 | cleaning-detergent-4 | toilet-paper-4 | crane-plumbing-5 | crane-plumbing-4 |
  cleaning-tool-4 | cabinet-transport-5 + toilet-paper-5 + sewing-curtains-4 extra | pinata-candy-4 |
  crane-plumbing-5 + sewing-curtains-4 | cabinet-transport-4 | cleaning-tool-4 |
  pinata-candy-5 + crane-plumbing-4 | shop-furniture-4 | sewing-curtains-4 | cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 | crane-plumbing-4 |
  design-tool-4 + crane-plumbing-4 + sewing-curtains-3 | crane-plumbing-4 | shop-furniture-4 |
  shop-storage-6 + shop-furniture-6 extra | shop-furniture-5 | crane-plumbing-5 | repair-lighting-4 |
  repair-tool-4 | design-tool-5 | design-food-4 | shop-furniture-4 | cabinet-transport-5 + repair-tool-4 |
  shop-storage-4 | repair-lighting-4 | shop-furniture-5 |
  crane-plumbing-4 + repair-tool-4 + shop-furniture-3 | crane-plumbing-4 | crane-plumbing-4 |
  design-tool-7 extra | design-food-5 | repair-tool-5 + sewing-curtains-4 | pinata-candy-4 |
  crane-plumbing-4 | design-food-5 + design-tool-4 | sewing-curtains-4 | pinata-candy-4 | shop-storage-5 |
  shop-furniture-6 extra | cabinet-transport-4 | crane-plumbing-4 | crane-plumbing-5 | shop-furniture-4 |
  design-tool-4 | cabinet-transport-7 extra | sewing-curtains-4 | pinata-candy-5 | crane-plumbing-4 |
  pinata-candy-4 | sewing-curtains-5 | shop-furniture-4 | design-tool-4 | crane-plumbing-5 |
  pinata-candy-4 | sewing-curtains-4
`);
