import { type KeyboardEvent } from 'react';
import { arrowKeys, ROWS } from './arrowKeys';

test('arrow keys walk from the field through the rows and back', () => {
  document.body.innerHTML = `
    <button>Go back</button><input /><button>Clear</button>
    <div id="${ROWS}"><button>Suryanagar</button><button>Madhuvanta</button></div>`;
  document.querySelector('input')?.focus();

  const walk = (key: string) => {
    const event = { key, currentTarget: document.body, preventDefault() {} };
    arrowKeys.onKeyDownCapture(event as KeyboardEvent<HTMLElement>);
    return document.activeElement?.textContent;
  };
  expect(walk('ArrowDown')).toBe('Suryanagar');
  expect(walk('ArrowDown')).toBe('Madhuvanta');
  expect(walk('ArrowDown')).toBe('Madhuvanta');
  walk('ArrowUp');
  walk('ArrowUp');
  expect(document.activeElement?.tagName).toBe('INPUT');
});
