import type { Area, Route } from './area.ts';

export type Found = { route: Route; params: Record<string, string> };

/** Finds the route for a method and path. Paths are tried in the order in which the areas state them. */
export function createRouter(areas: Area[]): (method: string, path: string) => Found | null {
  const known = areas.flatMap(({ routes = {} }) =>
    Object.entries(routes).map(([address, route]) => ({ pattern: patternOf(address), route })),
  );
  return (method, path) => {
    for (const { pattern, route } of known) {
      const match = pattern.exec(`${method} ${path}`);
      if (match) return { route, params: decoded(match.groups ?? {}) };
    }
    return null;
  };
}

/** ":name" stands for one part of the path, "*" at the end for whatever follows. */
function patternOf(address: string): RegExp {
  const source = address
    .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace(/\*$/, '(?<rest>.*)');
  return new RegExp(`^${source}$`);
}

function decoded(groups: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
}
