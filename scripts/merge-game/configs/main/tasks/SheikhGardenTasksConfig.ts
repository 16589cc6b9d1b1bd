import { orders } from './orders';

export const SheikhGardenTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        -     -    -      -     -      -      - pinata-candy-2
      1        -     -    -      -     -      -      - design-tool-5
      1        2     3    2      2     2      2      2 garden-statue-6 + sewing-curtains-4 + shop-furniture-4
      1        -     -    -      -     -      -      - design-tool-6
      1        2     4    3      2     2      3      2 crane-plumbing-5 + design-food-5
      1        1     1    -      1     1      1      - plant-flower-3
      1        1     2    2      1     1      1      2 garden-tool-6 + repair-lighting-5
      1        1     1    1      1     1      1      1 toilet-paper-3
      1        1     1    -      1     -      -      - repair-tool-4
      1        1     1    1      1     1      1      1 cleaning-tool-6
      1        1     2    2      1     1      1      2 toilet-paper-5
      1        1     3    1      1     1      1      1 garden-tool-7
      1        1     2    2      1     1      1      2 design-tool-4 + shop-furniture-5 + garden-statue-5
      1        -     -    -      -     -      -      - design-tool-6
      1        1     1    -      1     -      -      - cleaning-detergent-4
      2        4     4    4      2     2      3      3 repair-tool-7 + cleaning-tool-5
      1        -     -    -      -     -      -      - cleaning-detergent-3

  cleaning-detergent-3 | cabinet-transport-6 | pinata-candy-2 | plant-flower-4 | crane-plumbing-2 |
  garden-statue-7 | tree-apple-3 + repair-tool-2 | cleaning-tool-7 | design-tool-9 + crane-plumbing-2 |
  repair-tool-4 | toilet-paper-2 + shop-storage-3 + garden-statue-3 | pinata-candy-4 |
  shop-furniture-2 + sewing-curtains-5 + crane-plumbing-2 | cleaning-detergent-5 | pinata-candy-5

  repair-lighting-2 | sewing-curtains-8 | garden-tool-3 + sewing-curtains-6 | garden-tool-5 |
  design-tool-10 | sewing-curtains-4 | cabinet-transport-5 | garden-tool-8 | cleaning-detergent-4 |
  shop-furniture-4 | cabinet-transport-4 + tree-apple-2 + sewing-curtains-6 | toilet-paper-5 |
  cleaning-tool-8 | garden-statue-3 | shop-furniture-3

  garden-tool-7 | sewing-curtains-5 + garden-statue-2 | tree-apple-3 + cleaning-tool-7 | garden-statue-7 |
  garden-statue-5 | garden-tool-7 | cleaning-tool-6 | design-food-5 | design-food-3 + repair-lighting-2 |
  repair-tool-3 | shop-furniture-5 | toilet-paper-2 + crane-plumbing-2 + shop-storage-2 | shop-storage-5 |
  sewing-curtains-8 | plant-flower-2

  pinata-candy-2 | pinata-candy-2 | plant-flower-4 | plant-flower-2 | garden-statue-5 | shop-furniture-4 |
  cleaning-tool-7 | repair-tool-6 | plant-flower-3 | design-tool-8 + pinata-candy-2 | repair-tool-7 |
  tree-apple-2 | crane-plumbing-2 | shop-furniture-5 | design-tool-10

  repair-tool-4 | cabinet-transport-6 + repair-lighting-2 | pinata-candy-2 |
  repair-tool-5 + sewing-curtains-5 + shop-furniture-2 | pinata-candy-2 | pinata-candy-2 | garden-tool-4 |
  cleaning-tool-4 + garden-statue-3 | cabinet-transport-3 | repair-lighting-2 | cabinet-transport-5 |
  plant-flower-2 + cleaning-tool-6 | cleaning-detergent-4 | sewing-curtains-8 |
  crane-plumbing-2 + sewing-curtains-4 + shop-furniture-4
`);
