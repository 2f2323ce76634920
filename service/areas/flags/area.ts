/*
 * Answers a flag SDK's requests with gate and config values. Each world holds the default
 * documents and a growing list of overrides. Overrides are stored as given and merged only when
 * values are read, so a new one shows at the next initialize call and the defaults stay unchanged.
 * The SDK key chooses the project, and the user ID decides which personal overrides count.
 */
import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import { keyOf } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { json } from '../../base/responses.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { flagDocuments, type FlagDocument } from './values.ts';

export const FlagOverride = v.object({
  /** Only for the user with this e-mail address. */
  user: v.optional(v.string()),
  gates: v.optional(v.record(v.string(), v.boolean()), {}),
  /** Dynamic configs and experiments. An override replaces the whole value. */
  configs: v.optional(v.record(v.string(), v.record(v.string(), v.unknown())), {}),
});
/**
 * The input type, in which `gates` and `configs` may be left out. The code below therefore has to
 * cope with either being undefined.
 */
export type FlagOverride = v.InferInput<typeof FlagOverride>;

const flagsOf = worldState((world) => ({ documents: flagDocuments(world.origin), overrides: [] as FlagOverride[] }));

/** The override applies to whichever project has a flag of that name. */
export function overrideFlags(world: World, override: FlagOverride): void {
  const { documents, overrides } = flagsOf(world);
  const known = new Set(
    Object.values(documents).flatMap(({ gates, configs }) => [...Object.keys(gates), ...Object.keys(configs)]),
  );
  // Names are checked against all projects together, before anything is stored, so an override
  // with one unknown name is refused as a whole.
  const unknown = [...Object.keys(override.gates ?? {}), ...Object.keys(override.configs ?? {})].find(
    (name) => !known.has(name),
  );
  if (unknown) throw invalid({ [unknown]: `There is no flag ${unknown}` });
  overrides.push(override);
}

/** Each project's values without per-user overrides, by SDK key. */
export function readFlags(world: World): Record<string, FlagDocument> {
  const keys = Object.keys(flagsOf(world).documents);
  // The keys come from the documents themselves, so `valuesFor` finds each one and the fallback
  // only satisfies the type.
  return Object.fromEntries(keys.map((key) => [key, valuesFor(world, key, undefined) ?? { gates: {}, configs: {} }]));
}

/** `uuid` is an account's for the main project and a user's for the other. */
function userKeyOf(world: World, uuid: string | undefined): string | undefined {
  // Both kinds of ID lead to the same user, so one override by e-mail address works in both
  // projects.
  const holder = world.people.users.find(
    (user) => user.uuid === uuid || user.accounts.some((account) => account.uuid === uuid),
  );
  return holder && keyOf(holder);
}

function valuesFor(world: World, project: string, uuid: string | undefined): FlagDocument | null {
  const { documents, overrides } = flagsOf(world);
  const served = documents[project];
  if (!served) return null;
  const key = userKeyOf(world, uuid);
  // An override without a user applies to everyone. Without a matching user `key` is undefined,
  // and only those general overrides remain.
  const applied = overrides.filter(({ user }) => !user || user === key);
  return {
    gates: withOverrides(
      served.gates,
      applied.map(({ gates }) => gates),
    ),
    configs: withOverrides(
      served.configs,
      applied.map(({ configs }) => configs),
    ),
  };
}

function withOverrides<Value>(
  served: Record<string, Value>,
  overrides: (Record<string, Value> | undefined)[],
): Record<string, Value> {
  // Later overrides win, name by name: after `icon_with_text` and then `icons_only` for the same
  // config, `icons_only` is served. `Object.assign` skips undefined entries.
  const latest: Record<string, Value> = Object.assign({}, ...overrides);
  // Going through the served names keeps out flags that belong to the other project. `??` rather
  // than `||` lets an override of `false` switch off a gate that is on by default.
  return Object.fromEntries(Object.entries(served).map(([name, value]) => [name, latest[name] ?? value]));
}

const InitializeRequest = v.object({ user: v.optional(v.object({ userID: v.optional(v.string()) })) });

export const flags: Area = {
  routes: {
    'POST /flags/v1/initialize': ({ world, url, body }) => {
      // A body that doesn't fit is no error: the caller gets the values for an unknown user.
      const parsed = v.safeParse(InitializeRequest, body);
      const values = valuesFor(
        world,
        url.searchParams.get('k') ?? '',
        parsed.success ? parsed.output.user?.userID : undefined,
      );
      if (!values) return json({ message: 'Invalid SDK key' }, 401);
      return {
        has_updates: true,
        time: world.clock.now().getTime(),
        feature_gates: toSdkFormat(values.gates),
        dynamic_configs: toSdkFormat(values.configs),
        layer_configs: {},
        hash_used: 'none',
      };
    },
    'POST /flags/v1/*': () => json({ success: true }, 202),
  },
};

/**
 * The name appears both as the key and inside the entry, unhashed, in line with `hash_used:
 * 'none'` in the response.
 */
const toSdkFormat = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, { name, value, rule_id: 'local', secondary_exposures: [] }]),
  );
