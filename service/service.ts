import { readFileSync } from 'node:fs';
import { ValiError } from 'valibot';
import { areas } from './areas.ts';
import { Call } from './base/call.ts';
import { createGraphQLEndpoint, type GraphQLEndpoint } from './base/graphql.ts';
import { entryOf } from './base/journalEntry.ts';
import { Refusal } from './base/refusal.ts';
import { isGraphQLRequest, readBody } from './base/requests.ts';
import { json } from './base/responses.ts';
import { createRouter } from './base/router.ts';
import { createWorld } from './base/world.ts';
import { handleControlRequest, CONTROL_PATH, Controls } from './controls.ts';
import { CONTENT_PATH, GATEWAY_PATH, MAIN_PATH, routesOf } from './endpoints.ts';
import { serveFont, FONT_PATH } from './pages/fonts.ts';
import { DEFAULT_ORIGIN } from './settings.ts';
import { addSeedCreators } from './story/creators.ts';

export type ServiceOptions = {
  /** The service's base URL, without a trailing slash. */
  origin?: string;
  /** The schema's SDL. Defaults to the app's schema, read relative to the working directory. */
  schema?: string;
};

export type Service = {
  /** A drop-in `fetch` that handles requests in-process, without a port. */
  fetch: (input: string | URL | Request, init?: RequestInit) => Promise<Response>;
  controls: Controls;
};

const PROTECTED_GRAPHQL = new Set([MAIN_PATH, GATEWAY_PATH]);

/** Creates an instance with its own state, clock and request log. */
export function createService({ origin = DEFAULT_ORIGIN, schema }: ServiceOptions = {}): Service {
  const graphql = schema ? createGraphQLEndpoint(schema, areas, routesOf) : defaultEndpoint();
  const findRoute = createRouter(areas);
  const controls = new Controls(() => {
    const world = createWorld(origin);
    addSeedCreators(world.people, world.clock.now());
    return world;
  });

  async function handle(call: Call): Promise<Response> {
    const { pathname } = call.url;
    if (PROTECTED_GRAPHQL.has(pathname)) call.requireUser();
    if (PROTECTED_GRAPHQL.has(pathname) || pathname === CONTENT_PATH) {
      if (!isGraphQLRequest(call.body)) throw new Refusal(400, 'BAD_REQUEST', 'The body holds no query');
      return graphql(call.body, call);
    }
    const found = findRoute(call.request.method, pathname);
    if (!found) throw new Refusal(404, 'NOT_FOUND', `No route for ${call.operation}`);
    call.params = found.params;
    const result = await found.route(call);
    return result instanceof Response ? result : json(result ?? {});
  }

  return {
    controls,
    async fetch(input, init) {
      const request = new Request(input, init);
      const call = new Call(controls.world, request, await readBody(request));
      // The controls and their fonts bypass simulated faults, so that they work while "offline".
      const { pathname } = call.url;
      if (pathname.startsWith(CONTROL_PATH))
        return withErrorResponses(call, async () => handleControlRequest(controls, call));
      if (pathname.startsWith(FONT_PATH)) return withErrorResponses(call, serveFont);
      return withLogAndFaults(call, handle);
    },
  };
}

const readSchema = () => readFileSync('src/api/schema.graphql', 'utf8');

let cachedEndpoint: GraphQLEndpoint | undefined;
/** Shared by all instances in a process: it is stateless and slow to build. */
const defaultEndpoint = () => (cachedEndpoint ??= createGraphQLEndpoint(readSchema(), areas, routesOf));

type Handler = (call: Call) => Promise<Response>;

/** Logs the request, and applies any fault that is pending for it. */
async function withLogAndFaults(call: Call, handle: Handler): Promise<Response> {
  const { faults, journal } = call.world;
  const entry = entryOf(call);
  journal.add(entry);
  const response = await faults.intercept(entry, () => withErrorResponses(call, handle));
  entry.status = response.status;
  return response;
}

async function withErrorResponses(call: Call, handle: Handler): Promise<Response> {
  try {
    return await handle(call);
  } catch (error) {
    if (error instanceof Refusal)
      return json({ code: error.status, message: error.message, errors: error.extensions.fields }, error.status);
    if (error instanceof ValiError) return json({ code: 400, message: error.message }, 400);
    console.error(error);
    return json({ code: 500, message: error instanceof Error ? error.message : String(error) }, 500);
  }
}
