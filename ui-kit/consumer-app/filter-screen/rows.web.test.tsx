/*
 * Renders the row into a real DOM with React DOM and checks that one click gives one toggle,
 * wherever it lands.
 */
import { act } from 'react';
import { TitleNSubtitle } from './TitleNSubtitle';

// Tells React that this environment supports `act`. Without it, React logs warnings.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const page = document.body.appendChild(document.createElement('main'));
const root = jest.requireActual('react-dom/client').createRoot(page);

// The switch or checkbox is inside the row. In browsers its click events bubble up to the row.
test.each([
  ['Switch', '[role=switch]'],
  ['Checkbox', '[role=checkbox]'],
] as const)('a press on a %s or on its row toggles once', (rightButtonType, control) => {
  const toggleChecked = jest.fn();
  act(() =>
    root.render(
      <TitleNSubtitle
        key={control}
        title="Lift"
        rightButtonType={rightButtonType}
        isChecked={false}
        toggleChecked={toggleChecked}
      />,
    ),
  );
  act(() => page.querySelector<HTMLElement>(control)!.click());
  // The second click reports false although `isChecked` stays false, because the row toggles its
  // own copy.
  expect(toggleChecked.mock.calls).toEqual([[true]]);
  act(() => page.querySelector<HTMLElement>('[data-testid=label-title]')!.click());
  expect(toggleChecked.mock.calls).toEqual([[true], [false]]);
});
