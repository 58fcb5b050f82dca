import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

export { FlashList } from '@shopify/flash-list';

// A recycled row would keep its old place in the page, and the Tab key and screen readers go by that
// place: they would miss most rows, and find the others in disorder. So every list of the page draws its
// rows in their order.
const { getRenderStack } = RenderStackManager.prototype;
RenderStackManager.prototype.getRenderStack = function getOrderedStack() {
  const rows = [...getRenderStack.call(this)];
  return new Map(rows.sort(([, first], [, second]) => first.index - second.index));
};
