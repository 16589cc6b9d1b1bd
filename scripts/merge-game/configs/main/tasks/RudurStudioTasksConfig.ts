import { orders } from './orders';

export const RudurStudioTasksConfig = orders(`
  tree-apple-4 | tree-apple-4 + sewing-curtains-4 + design-tool-3 | plant-flower-4 | garden-tool-5 |
  tree-apple-4 + garden-statue-5 | garden-tool-5 | plant-flower-4 + cabinet-transport-4 + tree-apple-3 |
  design-tool-4 | sewing-curtains-4 | pinata-candy-4 + cabinet-transport-4 + plant-flower-3 |
  design-food-4 | sewing-curtains-4 | pinata-candy-5 + cabinet-transport-5 extra | design-tool-4 |
  design-food-4 | design-tool-5 | sewing-curtains-5 + pinata-candy-4 | tree-apple-4 | cabinet-transport-4 |
  design-tool-6 + sewing-curtains-5 extra | pinata-candy-4 | tree-apple-4 + design-food-4 | garden-tool-4 |
  plant-flower-4 | tree-apple-4 + cabinet-transport-4 + design-food-3 | garden-tool-4 | garden-statue-4 |
  tree-apple-4 + design-tool-4 + repair-tool-3 | garden-tool-4 | plant-flower-4 | garden-tool-5 |
  tree-apple-4 + plant-flower-4 | garden-statue-4 | pinata-candy-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | plant-flower-4 | garden-tool-6 extra | tree-apple-4 |
  pinata-candy-4 | garden-statue-5 | plant-flower-4 | sewing-curtains-4 | tree-apple-4 | garden-tool-4 |
  pinata-candy-4 | tree-apple-4 | garden-tool-5 | plant-flower-4 | sewing-curtains-4 |
  pinata-candy-5 + tree-apple-4 | sewing-curtains-4 | cabinet-transport-4 + plant-flower-4 + garden-tool-3 |
  tree-apple-4 | garden-statue-4 | pinata-candy-5 | cabinet-transport-4 | garden-tool-5 |
  sewing-curtains-5 + plant-flower-4 | garden-statue-4 | pinata-candy-4 | sewing-curtains-4 |
  tree-apple-4 + plant-flower-4 | garden-tool-4 | pinata-candy-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | tree-apple-4 | repair-tool-5 + pinata-candy-4 |
  repair-lighting-4 | sewing-curtains-4 | design-tool-5 + garden-tool-4 | design-food-4 | pinata-candy-4 |
  garden-statue-5 | plant-flower-4 | garden-tool-5 | tree-apple-4 |
  garden-tool-4 + sewing-curtains-4 + plant-flower-3 | tree-apple-4 | toilet-paper-4 |
  garden-tool-6 + sewing-curtains-5 extra | pinata-candy-4 | cabinet-transport-5 + plant-flower-4 |
  tree-apple-4 | sewing-curtains-4 | pinata-candy-5 | garden-statue-4 | cleaning-tool-4 |
  cleaning-detergent-5 | toilet-paper-4 | cleaning-tool-5 | cleaning-tool-4 |
  toilet-paper-5 + sewing-curtains-4 | toilet-paper-4 | tree-apple-4 | design-tool-7 extra | design-food-5 |
  cleaning-tool-5 | pinata-candy-4 | sewing-curtains-4 | cabinet-transport-5 + plant-flower-4 |
  garden-tool-4 | pinata-candy-4 | sewing-curtains-4 + design-food-4 + plant-flower-3 | garden-tool-4 |
  garden-statue-4 | plant-flower-4 | tree-apple-4 + sewing-curtains-4 | toilet-paper-4 | pinata-candy-4 |
  cleaning-tool-6 + tree-apple-4 extra | cleaning-detergent-4 | toilet-paper-5 | plant-flower-4 |
  pinata-candy-4 | sewing-curtains-4 + cabinet-transport-5 + cleaning-detergent-3 extra | tree-apple-4 |
  pinata-candy-4 | sewing-curtains-5 | cabinet-transport-4 | garden-statue-4 | garden-tool-4 |
  toilet-paper-5 | pinata-candy-4 | tree-apple-4 | plant-flower-5 + garden-tool-5 extra | toilet-paper-4 |
  tree-apple-4 | garden-statue-4 | plant-flower-4 | cleaning-detergent-5 + cleaning-tool-5 extra |
  toilet-paper-4 | garden-tool-4 | tree-apple-4 + pinata-candy-4 | sewing-curtains-4 | cabinet-transport-4 |
  toilet-paper-4 | sewing-curtains-4 + pinata-candy-4 + cleaning-tool-3 | garden-tool-4 | toilet-paper-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | pinata-candy-4 | cleaning-tool-5 | tree-apple-4 |
  pinata-candy-4 | sewing-curtains-5 + garden-tool-4 | garden-statue-4 | cleaning-detergent-4 |
  toilet-paper-5 | cleaning-tool-4 | garden-tool-4
`);
