import { orders } from './orders';

export const CastleCourtyardTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     -    -      1     -      -      - cleaning-tool-5
       1        1     1    -      1     -      -      - garden-statue-4
       1        1     -    -      1     -      -      - garden-tool-5
       1        1     1    1      1     -      -      1 garden-statue-5 + cleaning-detergent-3
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     1    1      1     -      -      - cleaning-detergent-5 + shop-furniture-2
       1        1     1    -      1     -      -      - cabinet-transport-4
       1        -     -    -      -     -      -      - cleaning-tool-3
       1        1     1    1      1     -      1      - garden-tool-4 + shop-storage-4
       1        1     -    -      1     -      -      - sewing-curtains-5
       1        1     3    2      1     2      2      1 cabinet-transport-5 + shop-furniture-5 + repair-tool-5
       5        6     5    8      3     3      3      5 crane-plumbing-7
       1        1     2    1      1     1      1      1 tree-apple-4
       1        1     2    2      1     1      1      1 plant-flower-5
       1        1     -    -      1     -      -      - design-tool-6 + design-food-4
       1        1     2    1      1     -      -      1 cabinet-transport-6
       1        1     1    1      1     -      -      1 crane-plumbing-4
  shop-furniture-5 | toilet-paper-4 + shop-storage-4 extra | sewing-curtains-4 extra | pinata-candy-4 |
  pinata-candy-5 + shop-furniture-4 extra | toilet-paper-4 | sewing-curtains-4 + shop-storage-4 |
  pinata-candy-4 | repair-lighting-4 | toilet-paper-4 + sewing-curtains-4 | shop-furniture-4 |
  cleaning-tool-4 | pinata-candy-4 + toilet-paper-4 | repair-tool-4 | repair-lighting-4 | toilet-paper-4 |
  pinata-candy-4 + sewing-curtains-4 | repair-tool-4 | shop-furniture-4 |
  toilet-paper-5 + pinata-candy-5 extra | sewing-curtains-4 |
  cabinet-transport-4 + cleaning-tool-3 + toilet-paper-3 | pinata-candy-4 | sewing-curtains-4 |
  cabinet-transport-4 + shop-storage-4 | cleaning-tool-4 | repair-tool-4 |
  cleaning-detergent-4 + toilet-paper-3 + sewing-curtains-3 | repair-lighting-4 | repair-tool-4 |
  repair-tool-4 | toilet-paper-4 + pinata-candy-4 | crane-plumbing-4 | sewing-curtains-4 |
  repair-tool-6 + repair-lighting-4 extra | cleaning-tool-4 | toilet-paper-4 + cleaning-tool-4 |
  cleaning-detergent-4 | shop-furniture-4 | crane-plumbing-4 + toilet-paper-4 | shop-storage-4 |
  cleaning-tool-4 | shop-furniture-4 + crane-plumbing-4 | repair-lighting-4 | repair-tool-4 |
  toilet-paper-4 | pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 |
  cleaning-tool-5 + shop-furniture-5 extra | sewing-curtains-4 | repair-tool-4 + cabinet-transport-4 |
  pinata-candy-4 | crane-plumbing-4 | shop-storage-5 | shop-furniture-5 | crane-plumbing-4 |
  cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | toilet-paper-4 | crane-plumbing-5 |
  cleaning-tool-4 | shop-furniture-4 | cabinet-transport-6 + pinata-candy-4 extra | sewing-curtains-4 |
  toilet-paper-5 | shop-furniture-4 | crane-plumbing-4 | sewing-curtains-4 + pinata-candy-4 |
  cleaning-tool-4 | toilet-paper-4 | repair-lighting-4 + repair-tool-3 + sewing-curtains-3 | repair-tool-4 |
  cleaning-detergent-4 | sewing-curtains-4 | repair-tool-4 + pinata-candy-3 + design-tool-3 |
  shop-furniture-4 | sewing-curtains-4 | crane-plumbing-5 + repair-tool-5 extra | shop-furniture-4 |
  repair-lighting-5 | repair-tool-5 | shop-storage-4 | crane-plumbing-4 + shop-furniture-5 |
  pinata-candy-4 | cabinet-transport-4 | sewing-curtains-4 + crane-plumbing-4 | shop-storage-4 |
  pinata-candy-4 | shop-furniture-4 | sewing-curtains-4 + repair-tool-4 | pinata-candy-4 |
  cabinet-transport-4 | crane-plumbing-5 + shop-furniture-5 extra | sewing-curtains-4 |
  shop-storage-4 + repair-tool-4 | crane-plumbing-4 | shop-furniture-4 | pinata-candy-5 |
  cabinet-transport-4 | sewing-curtains-4 | shop-storage-4 + crane-plumbing-4 | shop-furniture-5 |
  cabinet-transport-4 | sewing-curtains-4 | crane-plumbing-4 + shop-furniture-4 | pinata-candy-4 |
  cabinet-transport-5 | sewing-curtains-5 + crane-plumbing-5 extra | shop-furniture-5 | pinata-candy-5 |
  cabinet-transport-4 | sewing-curtains-4 | shop-storage-4 + shop-furniture-4 | crane-plumbing-4 |
  design-food-4 | design-tool-5 + repair-tool-4 | repair-lighting-4 | shop-storage-4 | shop-furniture-5 |
  crane-plumbing-4 + repair-tool-4 | design-tool-4 | sewing-curtains-4 |
  pinata-candy-5 + cabinet-transport-5 extra | crane-plumbing-4 | sewing-curtains-4 + shop-furniture-4 |
  pinata-candy-4 | cabinet-transport-4 | design-tool-4 + sewing-curtains-4 | repair-tool-4 | design-food-4 |
  repair-lighting-4 + design-tool-4 | shop-storage-4 | shop-furniture-5
`);
