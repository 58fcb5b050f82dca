import { dropLatePresses } from './dropLatePresses';

test.each([
  ['page that has closed', (page: HTMLElement) => page.remove()],
  ['sheet that slides away', (page: HTMLElement) => (page.style.pointerEvents = 'none')],
])('the second press of a double one is not for what lay below a %s', (_, close) => {
  dropLatePresses();
  const [page, tab] = [document.createElement('button'), document.createElement('button')];
  const openTab = jest.fn();
  tab.addEventListener('click', openTab);
  page.addEventListener('click', () => close(page));
  document.body.append(page, tab);
  const press = (target: Element, detail: number) =>
    target.dispatchEvent(new MouseEvent('click', { detail, bubbles: true }));

  press(page, 1);
  press(tab, 2);
  expect(openTab).not.toHaveBeenCalled();
  press(tab, 1);
  press(tab, 2);
  expect(openTab).toHaveBeenCalledTimes(2);
});
