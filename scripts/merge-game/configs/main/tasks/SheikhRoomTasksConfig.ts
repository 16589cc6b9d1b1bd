import { orders } from './orders';

export const SheikhRoomTasksConfig = orders(`
  repair-tool-3 | pinata-candy-5 + cabinet-transport-5 | sewing-curtains-5 | repair-tool-3 |
  pinata-candy-5 | cabinet-transport-4 | design-tool-6 | repair-tool-3 | design-food-4 + sewing-curtains-3 |
  cabinet-transport-4 | pinata-candy-5 + sewing-curtains-4 | repair-tool-3 | cabinet-transport-5 |
  sewing-curtains-4 | design-food-4 + design-tool-3

  sewing-curtains-3 | repair-tool-6 | cabinet-transport-4 + pinata-candy-3 | sewing-curtains-3 |
  repair-lighting-5 | repair-tool-3 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 + repair-tool-3 | pinata-candy-4 | design-tool-6 | cabinet-transport-3 | design-food-5 |
  design-tool-3 | repair-lighting-5

  plant-flower-4 | tree-apple-4 | sewing-curtains-4 + design-tool-3 | plant-flower-3 | tree-apple-4 |
  sewing-curtains-4 | plant-flower-5 | cabinet-transport-3 | tree-apple-4 | design-tool-3 |
  plant-flower-5 + sewing-curtains-4 | cabinet-transport-3 | pinata-candy-5 | cabinet-transport-5 |
  tree-apple-4

  cabinet-transport-3 | plant-flower-5 + sewing-curtains-4 | tree-apple-4 | pinata-candy-3 |
  plant-flower-4 + sewing-curtains-3 | tree-apple-4 | tree-apple-4 + plant-flower-4 | sewing-curtains-4 |
  pinata-candy-5 | cabinet-transport-3 | tree-apple-4 + cabinet-transport-5 | pinata-candy-4 |
  sewing-curtains-4 + plant-flower-3 | cabinet-transport-4 | garden-statue-4 + garden-tool-3

  tree-apple-4 | tree-apple-4 + sewing-curtains-4 | plant-flower-4 + garden-tool-3 | tree-apple-3 |
  cabinet-transport-5 | sewing-curtains-3 | plant-flower-5 + garden-tool-5 | tree-apple-4 |
  garden-tool-4 + plant-flower-3 | sewing-curtains-4 | design-food-6 | design-tool-3 |
  design-tool-6 + garden-tool-3 | design-tool-3 | garden-statue-5

  design-tool-5 | toilet-paper-5 + garden-tool-5 | tree-apple-4 | design-tool-5 |
  toilet-paper-4 + garden-tool-3 | tree-apple-3 | toilet-paper-5 | design-tool-3 |
  plant-flower-4 + tree-apple-3 | garden-tool-3 | toilet-paper-5 + cleaning-detergent-4 | cleaning-tool-3 |
  tree-apple-4 | garden-statue-4 | garden-tool-5

  garden-tool-3 | toilet-paper-5 | tree-apple-4 + design-tool-3 | garden-tool-4 | toilet-paper-5 |
  tree-apple-4 | toilet-paper-5 | tree-apple-4 | cleaning-tool-5 | garden-tool-4 | toilet-paper-5 |
  tree-apple-3 | design-tool-4 + plant-flower-3 | plant-flower-3 | garden-statue-5
`);
