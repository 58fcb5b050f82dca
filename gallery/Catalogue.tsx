import { useState, type ReactNode } from 'react';
import { groups, importOf, pathOf, samples, withoutSample } from './samples';

const [first = ''] = Object.keys(samples);

/** Lists all components and shows the chosen one in a phone frame. Its name is in the URL. */
export function Catalogue() {
  const [start] = useState(() => window.location.search.slice(1) || first);
  const [chosen, setChosen] = useState(start);
  const [search, setSearch] = useState('');

  const found = (names: string[]) =>
    names.filter((name) => name.toLowerCase().includes(search.trim().toLowerCase()));

  const choose = (name: string) => {
    setChosen(name);
    window.history.replaceState(null, '', `?${name}`);
  };

  return (
    <div className="catalogue">
      <nav aria-label="Components">
        <header>
          <h1>Components</h1>
          <input
            type="search"
            aria-label="Find a component"
            placeholder="Find a component"
            value={search}
            onChange={(event) => setSearch(event.target.value)}
            autoFocus
          />
        </header>
        {Object.entries(groups).map(([title, group]) => (
          <Group key={title} title={title} names={found(Object.values(group).flatMap(Object.keys))}>
            {(name) => (
              <a
                href={`#${name}`}
                target="phone"
                aria-current={name === chosen || undefined}
                onClick={() => choose(name)}
              >
                {name}
              </a>
            )}
          </Group>
        ))}
        <Group title="Without a sample" names={found(withoutSample)}>
          {(name) => <span>{name}</span>}
        </Group>
      </nav>
      <main>
        <header>
          <h2>{chosen}</h2>
          <code>{importOf(chosen)}</code>
          <code>{pathOf(chosen)}</code>
        </header>
        <iframe name="phone" title={chosen} src={`#${start}`} />
      </main>
    </div>
  );
}

interface GroupProps {
  title: string;
  names: string[];
  children: (name: string) => ReactNode;
}

function Group({ title, names, children }: GroupProps) {
  if (names.length === 0) return null;
  return (
    <section aria-label={title}>
      <h2>
        {title} <small>{names.length}</small>
      </h2>
      <ul>
        {names.map((name) => (
          <li key={name}>{children(name)}</li>
        ))}
      </ul>
    </section>
  );
}
