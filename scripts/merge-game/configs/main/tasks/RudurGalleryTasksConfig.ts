import { orders } from './orders';

export const RudurGalleryTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     2    2      1     1      1      1 crane-plumbing-5
      1        1     1    1      1     -      -      - plant-flower-4
      1        1     1    -      1     -      -      - design-food-6
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    -      1     -      -      - garden-tool-5 + repair-tool-3
      1        1     1    1      1     1      1      1 design-tool-6 + shop-furniture-6
      1        1     2    1      1     -      -      1 repair-tool-6
      2        2     4    4      2     2      2      2 shop-furniture-7 + repair-tool-5
      1        1     1    1      1     -      -      - plant-flower-3
      1        1     1    1      1     -      1      - design-tool-4 + cleaning-tool-5 + pinata-candy-3
      1        -     -    -      -     -      -      - design-tool-5
      1        -     -    -      -     -      -      - design-food-4
      1        1     1    1      1     -      -      1 cabinet-transport-5
      1        1     1    1      1     -      -      - tree-apple-3
      1        1     2    1      1     1      1      1 sewing-curtains-6 + garden-tool-6
      1        1     2    1      1     -      -      1 cleaning-tool-7

  garden-tool-7 | plant-flower-3 + garden-statue-4 | shop-furniture-9 | toilet-paper-4 |
  garden-tool-8 + repair-lighting-5 + design-food-5 | tree-apple-3 |
  repair-lighting-3 + shop-storage-5 + cabinet-transport-4 | shop-furniture-5 |
  toilet-paper-6 + repair-tool-8 | shop-furniture-8 | design-food-6 |
  crane-plumbing-5 + plant-flower-5 + cleaning-tool-5 | sewing-curtains-7 | design-tool-8 |
  toilet-paper-4 + cabinet-transport-5 + repair-lighting-6

  cabinet-transport-7 | tree-apple-4 + pinata-candy-4 | plant-flower-3 | tree-apple-5 |
  cleaning-tool-5 + garden-tool-9 | cleaning-tool-6 | garden-tool-7 | repair-tool-9 | shop-furniture-5 |
  toilet-paper-7 | crane-plumbing-4 | shop-storage-8 | cleaning-tool-10 | cabinet-transport-6 |
  design-tool-9

  repair-tool-6 | crane-plumbing-5 | garden-statue-5 | shop-storage-7 | garden-statue-5 |
  crane-plumbing-6 | shop-furniture-8 + tree-apple-3 | pinata-candy-4 + cleaning-detergent-4 |
  design-tool-9 | cabinet-transport-7 + toilet-paper-6 | repair-tool-7 | garden-tool-10 |
  garden-tool-6 + design-food-6 + tree-apple-3 | shop-furniture-6 | sewing-curtains-8 + repair-lighting-5

  garden-statue-6 + repair-tool-5 | toilet-paper-3 | crane-plumbing-4 + toilet-paper-5 |
  repair-tool-8 + cabinet-transport-4 | repair-tool-4 + pinata-candy-4 + design-food-6 |
  sewing-curtains-8 | plant-flower-4 + garden-statue-7 | shop-furniture-6 | repair-lighting-4 |
  cleaning-tool-9 | repair-lighting-4 | crane-plumbing-3 + repair-tool-8 |
  toilet-paper-4 + repair-tool-6 | plant-flower-5 | toilet-paper-6

  sewing-curtains-7 | toilet-paper-5 | plant-flower-5 | toilet-paper-7 | shop-storage-6 |
  shop-furniture-5 | design-tool-9 + crane-plumbing-4 |
  crane-plumbing-3 + repair-tool-4 + repair-lighting-3 | plant-flower-3 + repair-lighting-6 |
  repair-tool-6 | repair-tool-7 | design-tool-8 | repair-lighting-4 + garden-tool-9 | garden-tool-8 |
  shop-storage-4

  sewing-curtains-8 + repair-tool-8 | cabinet-transport-5 | cabinet-transport-8 | crane-plumbing-3 |
  cabinet-transport-8 | shop-storage-6 + tree-apple-4 + shop-furniture-6 | repair-tool-5 |
  shop-furniture-7 | toilet-paper-6 | toilet-paper-4 | shop-furniture-8 + repair-lighting-3 |
  garden-tool-8 + sewing-curtains-7 | crane-plumbing-6 | repair-lighting-4 | shop-furniture-5

  shop-storage-6 | crane-plumbing-3 | shop-storage-7 | garden-tool-8 + toilet-paper-4 | cleaning-tool-7 |
  shop-storage-4 | shop-storage-3 + plant-flower-3 | plant-flower-5 | shop-furniture-6 | toilet-paper-7 |
  sewing-curtains-7 | garden-tool-6 | shop-furniture-5 | garden-tool-5 + design-food-5 + repair-tool-6 |
  sewing-curtains-7 + shop-furniture-7

  crane-plumbing-7 | tree-apple-3 | repair-lighting-8 | cabinet-transport-6 + crane-plumbing-6 |
  repair-lighting-4 | crane-plumbing-6 + shop-furniture-8 | garden-tool-7 + design-tool-9 |
  repair-lighting-7 + plant-flower-2 | pinata-candy-4 | cabinet-transport-8 |
  sewing-curtains-6 + shop-storage-4 | cabinet-transport-9 | design-food-6 | shop-furniture-9 |
  repair-tool-5

  pinata-candy-4 | repair-lighting-4 + sewing-curtains-6 | plant-flower-4 | cabinet-transport-9 |
  cleaning-tool-7 | repair-tool-8 | toilet-paper-7 | shop-furniture-5 | shop-storage-3 + toilet-paper-3 |
  shop-storage-7 | toilet-paper-6 | design-tool-9 | crane-plumbing-4 | repair-tool-8 |
  shop-furniture-5 + repair-tool-4 + garden-statue-7

  crane-plumbing-4 | garden-tool-5 + crane-plumbing-6 | plant-flower-3 | shop-furniture-5 |
  cleaning-tool-6 | sewing-curtains-8 | pinata-candy-4 + crane-plumbing-4 |
  repair-lighting-6 + shop-storage-5 | repair-lighting-6 | garden-tool-8 |
  repair-tool-5 + repair-lighting-5 | garden-statue-5 | garden-statue-7 | design-tool-9 | tree-apple-5
`);
