import { type ComponentType } from 'react';
import { State } from './State';

/**
 * A component with its record of the catalogue, and once more in each form: the same record with
 * the changes that the form's name tells.
 */
export function inForms<Inputs extends object>(
  Component: ComponentType<Inputs>,
  record: Inputs,
  forms: Record<string, Partial<Inputs>> = {},
) {
  return () =>
    Object.entries({ 'As in the catalogue': {}, ...forms }).map(([name, changes]) => (
      <State key={name} name={name}>
        <Component {...record} {...changes} />
      </State>
    ));
}
