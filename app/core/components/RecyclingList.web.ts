import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

export { FlashList } from '@shopify/flash-list';

// The list library leaves a recycled row at its old place in the DOM. The Tab key and screen
// readers follow the DOM, so they would miss most rows and find the others in disorder. So render
// the rows of all lists in their order.
const { getRenderStack } = RenderStackManager.prototype;
RenderStackManager.prototype.getRenderStack = function getOrderedStack() {
  const rows = [...getRenderStack.call(this)];
  return new Map(rows.sort(([, first], [, second]) => first.index - second.index));
};
