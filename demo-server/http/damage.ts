import { type Random, seededRandom } from '../pictures/random';
import { type Reply } from './reply';

type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

const faults: Record<string, (value: unknown) => unknown> = {
  null: () => null,
  empty: (value) => {
    if (Array.isArray(value)) return [];
    if (isNode(value)) return {};
    return typeof value === 'number' ? 0 : '';
  },
  'of another type': (value) => {
    if (Array.isArray(value)) return { 0: value[0] };
    if (isNode(value)) return Object.values(value);
    if (typeof value === 'string') return value.length;
    return typeof value === 'number' ? `about ${value}` : 'yes';
  },
};

const faultNames = Object.keys(faults) as [string, ...string[]];

/**
 * Damages an answer as a faulty server might, and reports how. With the same seed, the same answer
 * is always damaged in the same way.
 */
export function damage(reply: Reply, seed: string): { reply: Reply; report: string } {
  const random = seededRandom(`damage ${seed}`);
  if (random.chance(0.06)) return { reply: { ...reply, body: '' }, report: 'the body is empty' };
  if (random.chance(0.06)) {
    const length = random.whole(1, Math.max(1, reply.body.length - 1));
    const body = reply.body.slice(0, length);
    return { reply: { ...reply, body }, report: `the body ends after ${length} characters` };
  }

  const answer = parse(reply.body);
  if (answer === undefined) return { reply, report: 'nothing, it is not JSON' };
  const reports = Array.from({ length: random.whole(1, 4) }, () => spoil(random, answer));
  return { reply: { ...reply, body: JSON.stringify(answer) }, report: reports.join(', ') };
}

function parse(body: string): Node | undefined {
  try {
    const value: unknown = JSON.parse(body);
    return isNode(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Damages a random field. The function goes down from the top of the answer, one level at a time.
 * Otherwise most faults would be in one long list.
 */
function spoil(random: Random, answer: Node): string {
  let [parent, path] = [answer, [] as string[]];
  for (;;) {
    // In half of the cases, choose only among objects and lists. Otherwise they would be chosen too
    // rarely, because most fields are plain values.
    const inner = Object.keys(parent).filter((name) => isNode(parent[name]));
    const [first, ...others] = inner.length > 0 && random.chance(0.5) ? inner : Object.keys(parent);
    if (first === undefined) return 'nothing more';
    const key = random.pick([first, ...others]);
    const value = parent[key];
    path = [...path, key];
    const goesOn = random.chance(path.length === 1 ? 0.96 : 0.7);
    if (isNode(value) && Object.keys(value).length > 0 && goesOn) {
      parent = value;
      continue;
    }
    if (!Array.isArray(parent) && random.chance(0.35)) {
      delete parent[key];
      return `${path.join('.')} is missing`;
    }
    const fault = random.pick(faultNames);
    parent[key] = faults[fault]?.(value);
    return `${path.join('.')} is ${fault}`;
  }
}
