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
import { answerControl, CONTROL_PATH, Controls } from './controls.ts';
import { CONTENT_PATH, GATEWAY_PATH, MAIN_PATH, routesOf } from './endpoints.ts';
import { answerTypeface, TYPEFACE_PATH } from './pages/typeface.ts';
import { DEFAULT_ORIGIN } from './settings.ts';
import { addReadyCreators } from './story/creators.ts';

export type ServiceOptions = {
  /** The address under which the service is reached, without a slash at the end. */
  origin?: string;
  /** Text of the GraphQL schema. If not given it is the project's, and the working directory must be the project's. */
  schema?: string;
};

export type Service = {
  /** Takes what the platform's `fetch` takes, and answers without a port. */
  fetch: (input: string | URL | Request, init?: RequestInit) => Promise<Response>;
  controls: Controls;
};

const PROTECTED_GRAPHQL = new Set([MAIN_PATH, GATEWAY_PATH]);

/** One service with its own state, clock and record of what it was sent. */
export function createService({ origin = DEFAULT_ORIGIN, schema }: ServiceOptions = {}): Service {
  const graphql = schema ? createGraphQLEndpoint(schema, areas, routesOf) : usualEndpoint();
  const findRoute = createRouter(areas);
  const controls = new Controls(() => {
    const world = createWorld(origin);
    addReadyCreators(world.people, world.clock.now());
    return world;
  });

  async function answer(call: Call): Promise<Response> {
    const { pathname } = call.url;
    if (PROTECTED_GRAPHQL.has(pathname)) call.requireUser();
    if (PROTECTED_GRAPHQL.has(pathname) || pathname === CONTENT_PATH) {
      if (!isGraphQLRequest(call.body)) throw new Refusal(400, 'BAD_REQUEST', 'The body holds no query');
      return graphql(call.body, call);
    }
    const found = findRoute(call.request.method, pathname);
    if (!found) throw new Refusal(404, 'NOT_FOUND', `Nothing answers ${call.operation}`);
    call.params = found.params;
    const result = await found.route(call);
    return result instanceof Response ? result : json(result ?? {});
  }

  return {
    controls,
    async fetch(input, init) {
      const request = new Request(input, init);
      const call = new Call(controls.world, request, await readBody(request));
      // The controls and their looks are within reach whatever was done to the network.
      const { pathname } = call.url;
      if (pathname.startsWith(CONTROL_PATH)) return refusalsAnswered(call, async () => answerControl(controls, call));
      if (pathname.startsWith(TYPEFACE_PATH)) return refusalsAnswered(call, answerTypeface);
      return recorded(call, answer);
    },
  };
}

const readSchema = () => readFileSync('src/api/schema.graphql', 'utf8');

let usual: GraphQLEndpoint | undefined;
/** Shared by all services of a process: it holds none of their state, and takes longest to make. */
const usualEndpoint = () => (usual ??= createGraphQLEndpoint(readSchema(), areas, routesOf));

type Answer = (call: Call) => Promise<Response>;

/** Keeps a record of the request, and lets what is planned for it happen first. */
async function recorded(call: Call, answer: Answer): Promise<Response> {
  const { faults, journal } = call.world;
  const entry = entryOf(call);
  journal.add(entry);
  const response = await faults.intercept(entry, () => refusalsAnswered(call, answer));
  entry.status = response.status;
  return response;
}

async function refusalsAnswered(call: Call, answer: Answer): Promise<Response> {
  try {
    return await answer(call);
  } catch (error) {
    if (error instanceof Refusal)
      return json({ code: error.status, message: error.message, errors: error.extensions.fields }, error.status);
    if (error instanceof ValiError) return json({ code: 400, message: error.message }, 400);
    console.error(error);
    return json({ code: 500, message: error instanceof Error ? error.message : String(error) }, 500);
  }
}
