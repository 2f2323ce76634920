import type { Area, Route } from './area.ts';

export type RouteMatch = { route: Route; params: Record<string, string> };

/** Finds the route for a method and path. Paths are tried in the order in which the areas list them. */
export function createRouter(areas: Area[]): (method: string, path: string) => RouteMatch | null {
  const known = areas.flatMap(({ routes = {} }) =>
    Object.entries(routes).map(([template, route]) => ({ pattern: patternOf(template), route })),
  );
  return (method, path) => {
    for (const { pattern, route } of known) {
      const match = pattern.exec(`${method} ${path}`);
      if (match) return { route, params: decoded(match.groups ?? {}) };
    }
    return null;
  };
}

/** ":name" matches one path segment, and a trailing "*" the rest. */
function patternOf(template: string): RegExp {
  const source = template
    .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace(/\*$/, '(?<rest>.*)');
  return new RegExp(`^${source}$`);
}

function decoded(groups: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
}
