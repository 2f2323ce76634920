type Enumeration<Value extends string> = Readonly<Record<string, Value>>;

/** The values of a schema enumeration, in the schema's order. */
export const valuesOf = <Value extends string>(enumeration: Enumeration<Value>) => Object.values(enumeration);

const known = new WeakMap<Enumeration<string>, ReadonlySet<string>>();

function setOf(enumeration: Enumeration<string>): ReadonlySet<string> {
  const values = known.get(enumeration) ?? new Set(valuesOf(enumeration));
  known.set(enumeration, values);
  return values;
}

/** Responses can hold values that this app version doesn't know. Uses a cached set, as lists call it for every row. */
export const isValueOf = <Value extends string>(
  enumeration: Enumeration<Value>,
  text: string | null | undefined,
): text is Value => typeof text === 'string' && setOf(enumeration).has(text);
