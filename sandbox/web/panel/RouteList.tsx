import { useState } from 'react';

interface Props {
  routes: string[];
  current: string;
  onPick(route: string): void;
}

export function RouteList({ routes, current, onPick }: Props) {
  const [search, setSearch] = useState('');
  const found = routes.filter((route) => route.toLowerCase().includes(search.trim().toLowerCase()));

  return (
    <>
      <h2>
        Routes <span>{found.length}</span>
      </h2>
      <input
        type="search"
        aria-label="Search routes"
        placeholder="Search routes"
        value={search}
        onChange={({ target }) => setSearch(target.value)}
      />
      <div className="rows scrolls">
        {found.map((route) => (
          <button key={route} aria-pressed={route === current} onClick={() => onPick(route)}>
            {route}
          </button>
        ))}
      </div>
    </>
  );
}
