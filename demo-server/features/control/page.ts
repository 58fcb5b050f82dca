/*
 * Builds the page for steering the server by hand, showing the number of sessions, the effects in
 * force, shortcut buttons and a form. Buttons and form both use the send function in the page's
 * script, which posts the order as JSON to the page's own address. Success reloads the page to
 * show the new state, and a refusal shows its message.
 */
import { escapeHtml } from '../../http/html';
import { page, type Reply } from '../../http/reply';
import { type DemoState } from '../../state';
import { type Effect, effectNames } from '../../state/steering';

/**
 * Labels are put into the page as they are, so they must be valid HTML text. The orders are
 * escaped by the button function.
 */
const shortcuts: [label: string, order: Record<string, unknown>][] = [
  ['Everything slow', { do: 'delay', milliseconds: 3000 }],
  ['Offline', { do: 'offline' }],
  ['Ask for the human check', { do: 'human-check' }],
  ['Suggest an upgrade', { do: 'soft-upgrade', times: 1 }],
  ['Demand an upgrade', { do: 'force-upgrade', times: 1 }],
  ['Back to normal', { do: 'clear' }],
  ['Sign everybody out', { do: 'end-sessions' }],
  ['Back to the start', { do: 'reset' }],
];

export function controlPage({ steering, sessions }: DemoState): Reply {
  const effects = steering.list();
  // The form's script leaves out empty fields and turns number fields into numbers, so optional
  // settings are absent rather than empty texts.
  return page(
    'Demo server',
    `<p>Signed in: ${sessions.count()}. ${effects.length === 0 ? 'Every call is answered as usual.' : 'In force:'}</p>
<ul>${effects.map((effect) => `<li>${describe(effect)}</li>`).join('')}</ul>
<p>${shortcuts.map(([label, order]) => button(label, order)).join(' ')}</p>
<h2>Something else</h2>
<form>
  <p><label>What <select name="do">${effectNames.map((name) => `<option>${name}</option>`).join('')}</select></label>
  <p><label>Only addresses with <input name="match" placeholder="search/details"></label>
  <p><label>Number of answers <input name="times" type="number" min="1"></label>
  <p><label>Milliseconds (delay) <input name="milliseconds" type="number" min="0"></label>
  <p><label>Status (fail) <input name="status" type="number" min="200" max="599"></label>
  <p><label>Seed (damage) <input name="seed" type="number" min="0"></label>
  <p><label>Message <input name="message"></label>
  <p><button>Set</button>
</form>
<script>
  const send = async (order) => {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetch('', { method: 'POST', headers, body: JSON.stringify(order) });
    if (answer.ok) location.reload();
    else alert((await answer.json()).message);
  };
  for (const button of document.querySelectorAll('[data-order]')) {
    button.onclick = () => send(JSON.parse(button.dataset.order));
  }
  document.forms[0].onsubmit = (event) => {
    event.preventDefault();
    const fields = [...event.target.elements].filter(({ name, value }) => name && value);
    send(Object.fromEntries(fields.map(({ name, type, value }) =>
      [name, type === 'number' ? Number(value) : value])));
  };
</script>`,
  );
}

/**
 * An effect with do "delay" and milliseconds 3000 becomes "delay, milliseconds 3000". The text is
 * escaped here because controlPage inserts it directly and a message can hold any characters.
 */
function describe({ do: name, ...details }: Effect): string {
  const parts = Object.entries(details).map(([key, value]) => `${key} ${value}`);
  return escapeHtml([name, ...parts].join(', '));
}

function button(label: string, order: Record<string, unknown>): string {
  // Unescaped, the quotation marks in the JSON would end the attribute. The browser undoes the
  // escaping, so the script parses the original JSON.
  return `<button data-order="${escapeHtml(JSON.stringify(order))}">${label}</button>`;
}
