import { isForeign } from '../../http/cross-origin';
import { ApiError, data } from '../../http/reply';
import { get, post } from '../../http/router';
import { type DemoState } from '../../state';
import { type Effect } from '../../state/steering';
import { type Feature } from '../feature';
import { controlPage } from './page';

/** Controls the server by hand or from a test. The README lists the commands. */
export const control: Feature = (state) => [
  get('/demo/control', () => controlPage(state)),

  post('/demo/control', ({ body, headers }) => {
    if (isForeign(headers)) throw new ApiError(403, 'Pages from elsewhere may not steer this.');
    const name = String(body['do']);
    const command = Object.hasOwn(commands, name) ? commands[name] : undefined;
    // If no command has this name, it must be an effect. `steering.add` refuses unknown effects.
    if (command) command(state);
    else state.steering.add(body as Effect);
    return data(null);
  }),
];

const commands: Record<string, (state: DemoState) => void> = {
  clear: ({ steering }) => steering.clear(),
  'end-sessions': ({ sessions }) => sessions.closeAll(),
  reset: ({ reset }) => reset(),
};
