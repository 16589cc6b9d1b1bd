import { orders } from './orders';

export const ChengPenthouseTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     1    -      1     -      -      - cleaning-tool-5
       2        2     4    3      2     2      2      2 tree-apple-5
       1        1     1    1      1     -      -      1 shop-furniture-5
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     2    1      1     1      1      1 garden-tool-7
       1        -     -    -      -     -      -      - design-food-4
       1        1     1    1      1     1      1      1 design-tool-5 + cleaning-detergent-5
       1        1     1    1      1     -      -      - repair-lighting-4
       1        1     1    1      1     -      -      1 cabinet-transport-5
       1        1     1    -      1     -      1      - shop-furniture-4 + design-tool-6
       1        1     1    1      1     1      1      1 design-food-3 + shop-furniture-5
       1        1     3    2      1     1      2      1 shop-furniture-6 + garden-tool-5
       1        1     1    -      1     -      -      - cabinet-transport-4
       2        3     4    4      2     2      3      3 repair-tool-7 + shop-storage-4
       1        1     1    1      1     1      1      1 crane-plumbing-4
  plant-flower-4 | garden-statue-5 + tree-apple-4 extra | repair-lighting-4 extra | pinata-candy-4 |
  plant-flower-5 + garden-statue-4 extra | tree-apple-4 | sewing-curtains-4 + repair-lighting-4 |
  pinata-candy-4 | sewing-curtains-4 | tree-apple-4 | cabinet-transport-4 | plant-flower-4 |
  pinata-candy-4 + sewing-curtains-4 | design-food-4 | design-tool-4 | tree-apple-4 |
  pinata-candy-4 + sewing-curtains-3 + garden-statue-3 | design-tool-4 | tree-apple-4 |
  plant-flower-5 + sewing-curtains-5 extra | pinata-candy-4 | cabinet-transport-4 + garden-statue-4 |
  tree-apple-4 | plant-flower-4 | pinata-candy-5 | cabinet-transport-4 | sewing-curtains-4 |
  tree-apple-4 + design-food-4 | design-tool-4 | garden-statue-4 | garden-tool-5 | toilet-paper-5 |
  cleaning-tool-5 | tree-apple-4 | toilet-paper-5 + garden-tool-5 extra | design-tool-4 |
  cleaning-tool-4 + tree-apple-3 + toilet-paper-3 | sewing-curtains-4 | cabinet-transport-5 |
  pinata-candy-4 + sewing-curtains-4 | toilet-paper-4 | plant-flower-4 | garden-tool-5 + pinata-candy-4 |
  garden-statue-4 | cabinet-transport-4 | garden-tool-5 | toilet-paper-5 | sewing-curtains-4 |
  plant-flower-4 | tree-apple-4 + toilet-paper-4 | tree-apple-4 | cleaning-tool-4 + garden-tool-4 |
  sewing-curtains-4 | toilet-paper-4 | plant-flower-4 + tree-apple-4 | pinata-candy-4 | garden-statue-4 |
  toilet-paper-5 | cleaning-tool-4 | cleaning-detergent-4 | toilet-paper-4 |
  cleaning-tool-4 + tree-apple-4 | toilet-paper-4 | cabinet-transport-4 |
  design-tool-6 + design-food-4 extra | cleaning-tool-4 | toilet-paper-5 | tree-apple-4 | garden-tool-5 |
  plant-flower-5 | garden-tool-5 | garden-statue-4 | tree-apple-4 | design-food-4 | design-tool-4
`);
