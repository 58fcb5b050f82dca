import { type KeyboardEvent } from 'react';
import { getRowKeys, ROWS } from './arrowKeys';

test('the arrow keys move between the field and the rows, and Enter moves to the first match', () => {
  document.body.innerHTML = `
    <button>Go back</button><input /><button>Clear</button>
    <div id="${ROWS}"><button>Suryanagar</button><button>Madhuvanta</button></div>`;
  document.querySelector('input')?.focus();

  const walk = (key: string, hasMatches = true) => {
    const { activeElement: target, body: currentTarget } = document;
    const event = { key, target, currentTarget, nativeEvent: {}, preventDefault() {} };
    getRowKeys(hasMatches).onKeyDownCapture(event as unknown as KeyboardEvent<HTMLElement>);
    return document.activeElement?.textContent;
  };
  expect(walk('ArrowDown')).toBe('Suryanagar');
  expect(walk('ArrowDown')).toBe('Madhuvanta');
  expect(walk('ArrowDown')).toBe('Madhuvanta');
  walk('ArrowUp');
  walk('ArrowUp');
  expect(document.activeElement?.tagName).toBe('INPUT');
  expect(walk('Enter', false)).toBe('');
  expect(walk('Enter')).toBe('Suryanagar');
  // Enter on a row presses the row, so the focus does not move.
  expect(walk('Enter')).toBe('Suryanagar');
});
