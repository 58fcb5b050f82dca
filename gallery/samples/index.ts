import * as uiKit from '@tarvilo/ui-kit';
import { type Samples } from '../sample';
import { approvals } from './approvals';
import { consumer } from './consumer';
import { consumerHome } from './consumerHome';
import { corporate } from './corporate';
import { corporateHome } from './corporateHome';
import { display } from './display';
import { expenses } from './expenses';
import { filters } from './filters';
import { forms } from './forms';
import { ground } from './ground';
import { icons } from './icons';
import { itinerary } from './itinerary';
import { planning } from './planning';
import { receipts } from './receipts';
import { records } from './records';
import { seats } from './seats';

/**
 * The groups of the catalogue. Each table of samples must have the name of its file, because
 * `pathOf` returns the file's path.
 */
export const groups: Record<string, Record<string, Samples>> = {
  'Text and buttons': { ground },
  Icons: { icons },
  'Pictures, headers and feedback': { display },
  Forms: { forms },
  'Guest app': { consumer },
  'Guest app, home page': { consumerHome },
  'Corporate trips: blocks': { corporate },
  'Corporate trips: itinerary': { itinerary },
  'Corporate trips: planning': { planning },
  'Corporate trips: filters and rooms': { filters },
  'Corporate trips: approvals': { approvals },
  'Corporate trips: seat maps': { seats },
  'Corporate trips: home page': { corporateHome },
  'Corporate trips: expenses': { expenses },
  'Corporate trips: receipts': { receipts },
  'Sample data': { records },
};

const files = Object.values(groups).flatMap((group) => Object.entries(group));

export const samples: Partial<Samples> = Object.assign({}, ...files.map(([, group]) => group));

/** Returns the path of the file that contains a component's sample. */
export function pathOf(name: string) {
  const [file] = files.find(([, group]) => name in group) ?? [];
  return file && `gallery/samples/${file}.tsx`;
}

/**
 * Returns the import statement for a component, or false if the kit does not export the component.
 * For "ConsumerComps.StackHeader", the statement imports `ConsumerComps`.
 */
export function importOf(name: string) {
  const [outer = ''] = name in records ? ['data'] : name.split('.');
  return outer in uiKit && `import { ${outer} } from '@tarvilo/ui-kit';`;
}

function componentsOf(module: object): string[] {
  return Object.entries(module)
    .filter(([name, value]) => /^[A-Z]/.test(name) && isComponent(value))
    .map(([name]) => name);
}

/** True for functions and for React's wrappers, such as `memo` and `forwardRef`. */
function isComponent(value: unknown): boolean {
  return typeof value === 'function' || Object.hasOwn(Object(value), '$$typeof');
}

/** Exported components that have no sample yet. */
export const withoutSample = [
  ...componentsOf(uiKit),
  ...componentsOf(uiKit.ConsumerComps).map((name) => `ConsumerComps.${name}`),
].filter((name) => !samples[name]);
