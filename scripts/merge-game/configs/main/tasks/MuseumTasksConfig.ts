import { orders } from './orders';

export const MuseumTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     -    -      -     -      -      - cleaning-tool-5
       1        1     1    1      1     -      -      - garden-statue-5
       1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-3
       1        1     1    1      1     -      -      - garden-tool-6
       1        -     -    -      -     -      -      - design-tool-5
       1        1     1    1      1     -      -      - garden-statue-4 + garden-tool-5
       1        1     2    2      1     1      1      1 repair-tool-5 + shop-furniture-6
       1        1     -    -      -     -      -      - design-food-4 + design-tool-6
       1        1     2    1      1     -      -      1 cabinet-transport-6
       1        1     2    2      1     1      1      1 crane-plumbing-5
       1        -     -    -      -     -      -      - sewing-curtains-4
       1        1     -    -      -     -      -      - repair-lighting-3
       2        2     4    4      2     2      3      2 repair-tool-6 + cleaning-tool-6 + garden-tool-7
       1        1     -    -      -     -      -      - pinata-candy-3
       1        1     1    1      1     -      -      - cabinet-transport-5
       1        1     1    1      1     -      -      - cleaning-detergent-5
       1        1     1    -      1     -      -      - repair-tool-4
       1        1     2    2      1     1      1      1 cleaning-detergent-4 + cleaning-tool-7
  toilet-paper-4 | plant-flower-5 extra | tree-apple-4 extra | crane-plumbing-4 |
  toilet-paper-6 + crane-plumbing-5 extra | plant-flower-4 extra |
  tree-apple-4 + garden-statue-4 + repair-lighting-3 | crane-plumbing-4 extra | toilet-paper-4 |
  tree-apple-4 | plant-flower-4 | repair-lighting-4 | garden-statue-5 | shop-storage-4 |
  cleaning-detergent-4 | toilet-paper-4 | tree-apple-4 | plant-flower-4 | crane-plumbing-4 |
  toilet-paper-6 + tree-apple-4 extra | plant-flower-4 | toilet-paper-5 + crane-plumbing-4 | tree-apple-4 |
  repair-lighting-4 | plant-flower-4 + toilet-paper-4 + repair-tool-3 | tree-apple-4 |
  cleaning-detergent-4 | shop-furniture-5 + crane-plumbing-4 | shop-storage-4 | repair-tool-4 |
  pinata-candy-4 | sewing-curtains-5 + crane-plumbing-4 | toilet-paper-4 | sewing-curtains-4 |
  pinata-candy-5 + cleaning-tool-5 + crane-plumbing-4 extra | toilet-paper-4 | sewing-curtains-5 |
  pinata-candy-4 | shop-furniture-4 | repair-tool-4 + toilet-paper-4 + repair-lighting-3 | pinata-candy-4 |
  cabinet-transport-4 | shop-furniture-5 | crane-plumbing-4 | toilet-paper-4 | toilet-paper-4 |
  pinata-candy-4 + crane-plumbing-4 + sewing-curtains-3 | toilet-paper-4 | pinata-candy-4 |
  shop-furniture-7 extra | shop-storage-5 | crane-plumbing-5 | toilet-paper-4 | sewing-curtains-4 |
  pinata-candy-5 | shop-storage-4 | crane-plumbing-4 | cabinet-transport-5 + sewing-curtains-4 |
  cleaning-tool-4 | cleaning-detergent-4 | toilet-paper-4 | crane-plumbing-5 | pinata-candy-4 |
  sewing-curtains-4 | cleaning-tool-6 + toilet-paper-5 extra | crane-plumbing-4 |
  pinata-candy-4 + cleaning-detergent-4 + sewing-curtains-3 | shop-storage-4 | crane-plumbing-4 |
  shop-furniture-4 + repair-tool-4 + toilet-paper-3 | shop-storage-4 | crane-plumbing-4 | shop-furniture-5 |
  repair-tool-4 | repair-lighting-4 | crane-plumbing-4 | repair-tool-5 | design-food-4 | repair-lighting-4 |
  cabinet-transport-7 extra | sewing-curtains-4 | pinata-candy-5 + repair-tool-4 | sewing-curtains-4 |
  crane-plumbing-4 | pinata-candy-5 + sewing-curtains-4 | pinata-candy-4 | design-food-4 |
  design-tool-4 + shop-storage-4 + shop-furniture-3 | crane-plumbing-4 | sewing-curtains-4
`);
