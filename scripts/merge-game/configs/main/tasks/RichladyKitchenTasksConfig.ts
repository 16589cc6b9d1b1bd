import { orders } from './orders';

export const RichladyKitchenTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     1    -      1     1      1      - crane-plumbing-3
       1        -     -    -      -     -      -      - design-tool-5
       1        1     2    1      1     1      2      1 sewing-curtains-5 + cleaning-tool-6
       1        1     2    1      1     1      1      1 cabinet-transport-6
       3        5     5    5      3     4      4      5 crane-plumbing-5 + garden-tool-6 + plant-flower-5
       1        1     2    1      1     1      1      1 tree-apple-4
       1        1     1    1      1     1      1      1 shop-storage-5
       1        1     1    -      1     -      1      - pinata-candy-3
       1        1     2    1      1     1      1      1 plant-flower-5
       1        1     2    1      1     1      1      1 crane-plumbing-4
       1        1     2    1      1     1      1      1 shop-furniture-6
       1        1     1    -      1     -      1      - cleaning-tool-5
       1        2     3    2      2     2      2      2 toilet-paper-4 + repair-tool-5
       1        1     1    1      1     1      1      1 design-food-6
       1        -     -    -      -     -      -      - garden-statue-3
  shop-furniture-3 | toilet-paper-5 extra | shop-furniture-5 extra | sewing-curtains-4 |
  crane-plumbing-5 extra | pinata-candy-4 extra | toilet-paper-4 + repair-tool-3 | shop-furniture-3 |
  crane-plumbing-4 | sewing-curtains-4 + pinata-candy-3 | toilet-paper-4 | cleaning-detergent-4 |
  repair-tool-4 + crane-plumbing-3 | pinata-candy-4 | toilet-paper-4 | shop-furniture-3 |
  crane-plumbing-4 + sewing-curtains-3 | toilet-paper-3 | pinata-candy-3 | crane-plumbing-5 |
  shop-furniture-3 | sewing-curtains-4 + toilet-paper-3 | pinata-candy-4 | crane-plumbing-4 |
  cleaning-detergent-5 | cleaning-tool-3 | toilet-paper-4 | repair-tool-5 | cleaning-tool-3 |
  pinata-candy-3 | crane-plumbing-4 | toilet-paper-5 | cleaning-tool-3 | shop-furniture-3 |
  toilet-paper-5 + crane-plumbing-4 | crane-plumbing-4 | cleaning-tool-4 + sewing-curtains-3 |
  toilet-paper-4 | shop-furniture-4 | crane-plumbing-5 | pinata-candy-3 | repair-lighting-3 |
  toilet-paper-4 + sewing-curtains-3 | cabinet-transport-4 | pinata-candy-4
`);
