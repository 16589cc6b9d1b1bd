import { orders } from './orders';

export const MargoBedroomTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    1      1     -      -      1 cleaning-tool-7
      1        1     -    -      -     -      -      - repair-lighting-3
      1        1     1    1      1     -      -      1 design-food-6
      1        1     1    1      1     -      -      - garden-tool-6
      1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-3
      1        1     2    1      1     -      -      1 cabinet-transport-6
      1        -     -    -      -     -      -      - cleaning-tool-4
      1        1     2    2      1     1      1      1 design-tool-8 + garden-statue-6
      1        -     -    -      -     -      -      - sewing-curtains-4
      2        3     4    4      2     2      3      2 cabinet-transport-5 + shop-furniture-6 + repair-tool-6
      5        8     6    8      4     4      4      8 crane-plumbing-8
      2        2     3    3      2     2      2      2 tree-apple-5
      1        1     1    1      1     -      -      1 plant-flower-4
      1        1     2    1      1     1      2      1 garden-tool-5 + shop-storage-5
      1        1     1    1      1     -      -      - garden-statue-5

  plant-flower-3 | garden-tool-6 | crane-plumbing-4 + garden-tool-6 | plant-flower-3 |
  shop-storage-5 + cabinet-transport-5 | shop-storage-7 | cabinet-transport-4 + pinata-candy-3 |
  cleaning-tool-6 | toilet-paper-6 | toilet-paper-2 + cleaning-tool-9 | cleaning-detergent-5 |
  garden-tool-7 + repair-lighting-4 | shop-storage-3 + cleaning-tool-6 | toilet-paper-5 | garden-tool-8

  shop-furniture-7 | shop-furniture-9 | plant-flower-5 | pinata-candy-4 |
  shop-storage-3 + design-food-5 + pinata-candy-5 | shop-furniture-7 | repair-tool-7 | shop-furniture-5 |
  shop-furniture-9 | repair-tool-7 | cabinet-transport-7 | toilet-paper-7 | cabinet-transport-6 |
  toilet-paper-4 | repair-lighting-5

  shop-furniture-5 | shop-storage-5 + cabinet-transport-8 | shop-storage-3 + cabinet-transport-7 |
  cleaning-tool-7 | crane-plumbing-3 | garden-tool-7 | pinata-candy-5 | cleaning-tool-10 |
  cleaning-tool-8 | repair-lighting-7 | garden-tool-6 | pinata-candy-5 |
  toilet-paper-5 + garden-statue-7 | sewing-curtains-7 | cleaning-tool-10

  plant-flower-3 | sewing-curtains-8 | garden-statue-7 | sewing-curtains-6 |
  tree-apple-3 + cabinet-transport-5 + repair-tool-5 | shop-furniture-5 |
  cleaning-tool-6 + shop-furniture-6 | repair-lighting-6 |
  cleaning-detergent-5 + crane-plumbing-5 + design-tool-10 | sewing-curtains-8 + crane-plumbing-5 |
  crane-plumbing-5 + cleaning-tool-5 | sewing-curtains-8 + shop-storage-6 |
  repair-lighting-5 + repair-tool-6 | toilet-paper-6 | toilet-paper-2 + sewing-curtains-7

  garden-statue-6 | garden-tool-8 | repair-tool-4 + repair-lighting-7 | shop-storage-6 |
  garden-tool-6 + shop-furniture-8 | garden-tool-7 |
  crane-plumbing-5 + pinata-candy-4 + repair-lighting-2 | sewing-curtains-8 | crane-plumbing-4 |
  cleaning-tool-8 | shop-storage-4 | garden-statue-7 | cleaning-tool-6 |
  design-tool-8 + garden-tool-8 + tree-apple-3 | shop-storage-5

  tree-apple-3 | tree-apple-2 + design-food-6 | shop-storage-5 | plant-flower-3 | cleaning-tool-8 |
  cleaning-detergent-5 | plant-flower-5 + cleaning-tool-9 | repair-lighting-7 | plant-flower-4 |
  tree-apple-5 | cleaning-tool-9 | shop-storage-7 | cabinet-transport-6 | toilet-paper-7 | shop-storage-5

  shop-storage-4 | cabinet-transport-8 | repair-lighting-5 | repair-tool-7 |
  repair-lighting-4 + repair-tool-8 | repair-lighting-7 |
  garden-statue-6 + cleaning-tool-8 + shop-furniture-7 | toilet-paper-7 | tree-apple-2 | shop-storage-8 |
  shop-storage-4 | cleaning-tool-8 | repair-tool-7 + cleaning-detergent-4 | tree-apple-5 | toilet-paper-7

  design-tool-10 | shop-furniture-6 | cabinet-transport-7 | repair-tool-9 | crane-plumbing-6 |
  crane-plumbing-3 | cleaning-tool-10 | garden-tool-8 | garden-tool-7 | crane-plumbing-7 |
  plant-flower-5 | tree-apple-3 | repair-lighting-3 + design-tool-10 | sewing-curtains-6 | design-tool-8

  toilet-paper-7 | repair-tool-8 | garden-tool-6 | cleaning-tool-7 | plant-flower-5 | plant-flower-4 |
  pinata-candy-4 | pinata-candy-5 | repair-lighting-7 | crane-plumbing-7 | shop-furniture-6 |
  design-tool-9 | garden-tool-7 | plant-flower-5 | tree-apple-4
`);
