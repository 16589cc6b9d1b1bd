import { orders } from './orders';

export const ArtistGardenTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        -     -    -      -     -      -      - cleaning-tool-4
       1        1     1    -      1     -      1      - cabinet-transport-4
       1        1     2    1      1     1      1      1 crane-plumbing-4
       1        -     -    -      -     -      -      - design-tool-5
       1        -     -    -      -     -      -      - garden-tool-4
       1        -     -    -      -     -      -      - design-food-4
       1        1     1    -      1     1      1      1 crane-plumbing-3
       1        1     1    -      1     -      1      - cleaning-tool-5
       1        -     -    -      -     -      -      - design-tool-6
       5        8     6    8      4     4      4      7 crane-plumbing-6 + shop-furniture-7 + shop-storage-5 extra
       1        1     1    1      1     1      1      1 cabinet-transport-5
       1        1     1    1      1     1      1      1 repair-tool-4 + repair-lighting-3
       1        1     1    1      1     1      1      1 cleaning-tool-6
       1        1     1    -      1     -      1      - cleaning-detergent-4
       1        1     2    1      1     2      2      1 garden-statue-4 + repair-tool-5
       1        1     3    1      1     1      1      1 garden-tool-7
       1        1     1    1      1     1      2      1 plant-flower-3 + cleaning-tool-4
  design-tool-3 | design-tool-5 + cleaning-tool-3 extra | design-food-4 extra | design-tool-3 |
  garden-tool-6 extra | design-tool-3 extra | cleaning-tool-5 | design-food-4 extra | design-tool-6 extra |
  garden-tool-5 | garden-tool-4 | design-tool-3 | design-food-5 | cleaning-tool-3 | design-tool-3 |
  garden-statue-3 | crane-plumbing-4 + plant-flower-3 | cleaning-detergent-3 | plant-flower-4 |
  garden-statue-4 + crane-plumbing-4 | plant-flower-4 | cleaning-detergent-4 + crane-plumbing-3 |
  garden-statue-4 | cleaning-tool-3 | plant-flower-4 | garden-tool-4 | crane-plumbing-4 |
  garden-statue-4 + shop-storage-3 | shop-furniture-4 | cleaning-detergent-3 | crane-plumbing-3 |
  crane-plumbing-4 | repair-lighting-3 | repair-tool-3 | shop-furniture-6 extra | shop-storage-3 |
  crane-plumbing-4 | repair-lighting-4 | repair-tool-3 | shop-furniture-5 | shop-storage-3 |
  crane-plumbing-3 | cleaning-tool-4 + repair-tool-3 | shop-storage-3 | shop-furniture-3
`);
