import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

export { FlashList } from '@shopify/flash-list';

// The list library reuses a row without moving its element in the DOM. The Tab key and screen
// readers follow the order of the DOM. They would miss most rows and read the others in the wrong
// order. So this code makes all lists render their rows in order.
const { getRenderStack } = RenderStackManager.prototype;
RenderStackManager.prototype.getRenderStack = function getOrderedStack() {
  const rows = [...getRenderStack.call(this)];
  return new Map(rows.sort(([, first], [, second]) => first.index - second.index));
};
