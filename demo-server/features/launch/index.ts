/*
 * Acknowledges the start of the app and lifts the `human-check` steering.
 */
import { requiredText } from '../../http/fields';
import { data } from '../../http/reply';
import { post, v1 } from '../../http/router';
import { type Feature } from '../feature';

export const launch: Feature = ({ steering }) => [
  post(v1('user/app/launch'), () => data(null)),

  post(v1('request/validation/noredirect'), (request) => {
    // The text only has to be there. Its content is not compared with anything.
    requiredText(request, 'captchaResponse');
    steering.clear('human-check');
    return data(null);
  }),
];
