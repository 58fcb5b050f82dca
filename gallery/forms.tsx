import { useEffect, useState, type ComponentType } from 'react';
import { withGap, withLongTexts, withoutEntries } from './hosts';
import { State } from './State';

/**
 * Returns a sample that renders `Component` several times: with the props in `record`, and once for
 * each entry of `forms`. Each entry replaces some props of `record`. The sample also shows
 * `Component` with long texts, and with lists that arrive late.
 */
export function inForms<Inputs extends object>(
  Component: ComponentType<Inputs>,
  record: Inputs,
  forms: Record<string, Partial<Inputs>> = {},
) {
  const longer = withLongTexts(record);
  const isListed = JSON.stringify(withoutEntries(record)) !== JSON.stringify(record);
  return function Forms() {
    return (
      <>
        {Object.entries({
          Sample: {},
          ...forms,
          ...(JSON.stringify(longer) !== JSON.stringify(record) && {
            'Long texts, and times on a twelve-hour clock': longer,
          }),
        }).map(([name, changes]) => (
          <State key={name} name={name}>
            <Component {...record} {...changes} />
          </State>
        ))}
        {isListed ? (
          <State name="Lists that arrive late, with null at the end">
            <Late Component={Component} record={record} />
          </State>
        ) : null}
      </>
    );
  };
}

interface LateProps<Inputs> {
  Component: ComponentType<Inputs>;
  record: Inputs;
}

function Late<Inputs extends object>({ Component, record }: LateProps<Inputs>) {
  const [inputs, setInputs] = useState(() => withoutEntries(record));
  useEffect(() => {
    const answer = setTimeout(() => setInputs(withGap(record)));
    return () => clearTimeout(answer);
  }, [record]);
  return <Component {...inputs} />;
}
