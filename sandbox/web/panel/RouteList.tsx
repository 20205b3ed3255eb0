/*
 * Lists the example routes under their features, narrowed by a search, and reports the one picked.
 * The search text is local state, while the current route belongs to the parent and just marks a
 * button as pressed. Each keystroke renders again, which filters the groups anew and yields the
 * rows, the count in the heading and the route that Enter opens.
 */
import { useState } from 'react';
import { exampleGroups } from '../../examples/examples';

interface Props {
  current: string;
  onPick(route: string): void;
}

/**
 * Answers the groups in the order of `exampleGroups`, without those in which no route matches, so
 * no heading stands over an empty list.
 */
function findRoutes(search: string) {
  // Both sides are put in lower case, so "orderpay" finds OrderPay. A search of nothing but spaces
  // matches every route.
  const word = search.trim().toLowerCase();
  return Object.entries(exampleGroups)
    .map(([feature, group]) => ({
      feature,
      routes: Object.entries(group)
        .map(([name, { title }]) => ({ name, title }))
        .filter(({ name, title }) => `${name} ${title}`.toLowerCase().includes(word)),
    }))
    .filter(({ routes }) => routes.length > 0);
}

export function RouteList({ current, onPick }: Props) {
  const [search, setSearch] = useState('');
  const groups = findRoutes(search);
  // Flattened in the order on screen, so `found[0]`, which Enter opens, is the topmost row. With
  // no match it is undefined, and Enter does nothing.
  const found = groups.flatMap(({ routes }) => routes);

  return (
    <>
      <h2>
        Routes <span>{found.length}</span>
      </h2>
      <input
        type="search"
        aria-label="Search routes"
        placeholder="Search by name or Chinese title"
        value={search}
        onChange={({ target }) => setSearch(target.value)}
        onKeyDown={({ key, nativeEvent }) => {
          // While a Chinese word is being composed, Enter belongs to the input method.
          if (key === 'Enter' && !nativeEvent.isComposing && found[0]) onPick(found[0].name);
        }}
      />
      <div className="rows routes scrolls">
        {groups.map(({ feature, routes }) => (
          <section key={feature}>
            <h3>{feature}</h3>
            {routes.map(({ name, title }) => (
              <button
                key={name}
                aria-label={name}
                aria-pressed={name === current}
                onClick={() => onPick(name)}
              >
                {title} <code>{name}</code>
              </button>
            ))}
          </section>
        ))}
      </div>
    </>
  );
}
