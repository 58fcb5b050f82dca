import { ApiError, failure, type Reply } from '../http/reply';

/**
 * An effect that the control page can start. It applies to addresses that contain `match`, and ends
 * after `times` answers.
 */
export type Effect = {
  do: EffectName;
  match?: string;
  times?: number;
  milliseconds?: number;
  status?: number;
  message?: string;
  seed?: number;
};

export type Outcome = {
  milliseconds: number;
  headers: Record<string, string>;
  /** If set, the server sends this answer instead of the feature's answer. */
  reply?: Reply;
  /**
   * If set, the server sends no answer. With "cut" it closes the connection, with "open" it never
   * does.
   */
  silence?: 'cut' | 'open';
  /** The request is carried out, but the caller gets no answer. */
  isReplyLost?: boolean;
  /** If set, the server damages the feature's answer. The number is the seed for `damage`. */
  damage?: number;
};

// Google's published test key: it works on every host and always lets the guest pass.
const humanCheckTestKey = '6LeIxAcTAAAAAJcZVRqyHh71UMIEGNQ_MXjiZKhI';

const outcomes = {
  delay: ({ milliseconds = 2000 }) => ({ milliseconds }),
  fail: ({ status = 500, message = 'Something went wrong on our side.' }) => ({
    reply: failure(status, message),
  }),
  offline: () => ({ silence: 'cut' }),
  hang: () => ({ silence: 'open' }),
  'lose-reply': () => ({ isReplyLost: true }),
  'human-check': () => ({
    reply: failure(429, 'Please confirm that you are human.', {
      recaptcha_key: humanCheckTestKey,
    }),
  }),
  'soft-upgrade': ({ message = '' }) => ({
    headers: { 'soft-upgrade': '1', 'soft-upgrade-msg': message },
  }),
  damage: ({ seed = 1 }) => ({ damage: seed }),
  'force-upgrade': () => ({ headers: { 'force-upgrade': '1' } }),
} satisfies Record<string, (effect: Effect) => Partial<Outcome>>;

export type EffectName = keyof typeof outcomes;

export const effectNames = Object.keys(outcomes) as EffectName[];

export type Steering = ReturnType<typeof createSteering>;

export function createSteering() {
  let effects: Effect[] = [];

  return {
    list: (): readonly Effect[] => effects,

    add(effect: Effect) {
      assertPossible(effect);
      effects.push({ ...effect });
    },

    clear(name?: EffectName) {
      effects = name === undefined ? [] : effects.filter((effect) => effect.do !== name);
    },

    /**
     * Returns what must happen to a request to this address. Lowers the `times` of each effect that
     * the request uses.
     */
    apply(address: string): Outcome {
      const outcome: Outcome = { milliseconds: 0, headers: {} };
      for (const effect of effects.filter((candidate) => concerns(candidate, address))) {
        const { headers, ...rest }: Partial<Outcome> = outcomes[effect.do](effect);
        Object.assign(outcome, rest);
        Object.assign(outcome.headers, headers);
        if (effect.times !== undefined) effect.times -= 1;
      }
      effects = effects.filter(({ times }) => times !== 0);
      return outcome;
    },
  };
}

function concerns(effect: Effect, address: string): boolean {
  // The control page always works, so that every effect can be ended.
  if (address.startsWith('/demo/control')) return false;
  if (effect.match !== undefined) return address.includes(effect.match);
  // Pictures do not use up effects with `times`. A page loads dozens of pictures, so an effect for
  // the next two answers would end at once.
  if (address.startsWith('/pictures/')) {
    return effect.times === undefined && (effect.do === 'offline' || effect.do === 'delay');
  }
  // While all other requests ask for the human check, the request that sends its result must
  // succeed.
  return effect.do !== 'human-check' || !address.includes('/request/validation/');
}

function assertPossible(effect: Effect) {
  const { do: name, match, times, milliseconds, status, message, seed } = effect;
  const demands: [boolean, string][] = [
    [effectNames.includes(name), `"do" must be one of: ${effectNames.join(', ')}.`],
    [match === undefined || typeof match === 'string', '"match" must be a text.'],
    [isWithin(times, 1, Infinity), '"times" must be a whole number from 1.'],
    [isWithin(milliseconds, 0, 600_000), '"milliseconds" must be at most 600000.'],
    [isWithin(status, 200, 599), '"status" must be from 200 to 599.'],
    [isWithin(seed, 0, Number.MAX_SAFE_INTEGER), '"seed" must be a whole number.'],
    [message === undefined || typeof message === 'string', '"message" must be a text.'],
    [
      name !== 'soft-upgrade' || /^[ -~]*$/.test(message ?? ''),
      'The upgrade message travels in a header: plain letters and signs only.',
    ],
  ];
  const failed = demands.find(([fulfilled]) => !fulfilled);
  if (failed) throw new ApiError(400, failed[1]);
}

function isWithin(value: unknown, least: number, most: number): boolean {
  return (
    value === undefined ||
    (Number.isInteger(value) && Number(value) >= least && Number(value) <= most)
  );
}
