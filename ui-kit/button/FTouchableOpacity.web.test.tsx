/*
 * Tests the browser version of the pressable area in a real DOM tree with React's own renderer.
 * `show` renders an area into one shared root and returns its element, and `pressKey` sends a key
 * to an element and returns the event. The tests then check the focus order, the size of the touch
 * area, and which keys cause a press for which role.
 */
import { act } from 'react';
import { FText } from '../text/FText';
import { FTouchableOpacity } from './FTouchableOpacity';
import { type FTouchableOpacityProps } from './types';

// React warns about updates inside `act` if this flag is not set.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const page = document.body.appendChild(document.createElement('main'));
const root = jest.requireActual('react-dom/client').createRoot(page);

/**
 * Each call renders into the same root, so without a new `key` React updates the area from the
 * call before and keeps its state. `key` is taken out because React does not pass it to the
 * component as a prop.
 */
function show({ key, ...props }: FTouchableOpacityProps & { key?: number }) {
  act(() => root.render(<FTouchableOpacity key={key} {...props} />));
  return page.firstElementChild as HTMLElement;
}

function pressKey(key: string, target: Element) {
  // The event must bubble to reach React's listener on the root. It must be cancelable, because
  // otherwise `defaultPrevented` would stay false whatever the handler does.
  const press = new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true });
  act(() => void target.dispatchEvent(press));
  return press;
}

test('the Tab key skips an area with `focusable={false}`', () => {
  expect(show({}).tabIndex).toBe(0);
  expect(show({ focusable: false }).tabIndex).toBe(-1);
});

// The window is 1024 wide and the touch area reaches 12 beyond the control. For the edge 1020 it
// would end at 1032, which is 8 too far, so `right` becomes 8 - 12 = -4. For 1500 the excess is
// 488, more than the 12 of `hitSlop`, so the area keeps its full -12.
test.each([
  ['in the middle', 300, -12],
  ['near the right edge', 1020, -4],
  ['in a strip, further right', 1500, -12],
])('the `hitSlop` of a control %s does not make the page wider', (_, edge, right) => {
  window.innerWidth = 1024;
  const measured = jest.spyOn(Element.prototype, 'getBoundingClientRect');
  // The simulated DOM has no layout, so the measured right edge is supplied here.
  measured.mockReturnValue({ right: edge + 12 } as DOMRect);
  // The new key mounts a fresh area for each row. Otherwise the excess of 8 from the second row
  // would remain in the third, because the effect runs again only when `right` changes.
  const reach = show({ key: edge, hitSlop: 12 }).firstElementChild as HTMLElement;
  expect(getComputedStyle(reach).right).toBe(`${right}px`);
  measured.mockRestore();
});

test.each([
  ['The space bar presses a check box', ' ', { accessibilityRole: 'checkbox' }, 1],
  ['The space bar presses a tab', ' ', { accessibilityRole: 'tab' }, 1],
  ['The space bar does not press a disabled control', ' ', { role: 'checkbox', disabled: true }, 0],
  // The browser itself presses a button when the key is released.
  ['The space bar leaves a button to the browser', ' ', { accessibilityRole: 'button' }, 0],
  ['The space bar does not open a link', ' ', { accessibilityRole: 'link' }, 0],
  ['Enter opens a link', 'Enter', { accessibilityRole: 'link' }, 1],
  ['Enter does not open a disabled link', 'Enter', { role: 'link', disabled: true }, 0],
] as const)('%s', (_, key, props, presses) => {
  const onPress = jest.fn();
  pressKey(key, show({ ...props, onPress }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('Enter presses a card once, with a click event', () => {
  const onPress = jest.fn();
  const card = show({ onPress });
  pressKey('Enter', card);
  // A real key press also ends with this event. Sending it shows that the release does not cause a
  // second call.
  act(() => void card.dispatchEvent(new KeyboardEvent('keyup', { key: 'Enter', bubbles: true })));
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({ type: 'click' })]]);
});

test('Enter opens a link within a text', () => {
  const onPress = jest.fn();
  const terms = (
    <FText role="link" onPress={onPress}>
      the terms
    </FText>
  );
  // The link is not a pressable area itself. Its key press is handled by the area around it, which
  // sees the event in the capture phase.
  const link = show({ children: <FText>You agree to {terms}</FText> }).querySelector(
    '[role=link]',
  )!;
  expect((link as HTMLElement).tabIndex).toBe(0);
  pressKey('Enter', link);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a space typed into a field inside the area is not a press', () => {
  const onPress = jest.fn();
  const area = show({ onPress, children: <input /> });
  // If the default action were prevented, the browser would not type the space into the field.
  expect(pressKey(' ', area.querySelector('input')!).defaultPrevented).toBe(false);
  expect(onPress).not.toHaveBeenCalled();
});

test('Enter on an area does not also press a button around it', () => {
  // A prevented default action stops the browser from pressing a surrounding button. With the role
  // of a button the event stays untouched, because there the browser itself performs the press.
  expect(pressKey('Enter', show({})).defaultPrevented).toBe(true);
  expect(pressKey('Enter', show({ accessibilityRole: 'button' })).defaultPrevented).toBe(false);
});
