type Enumeration<Value extends string> = Readonly<Record<string, Value>>;

/** The values of a schema enumeration, in the schema's order. */
export const valuesOf = <Value extends string>(enumeration: Enumeration<Value>) => Object.values(enumeration);

/** Answers can carry values that this version of the app doesn't know yet. */
export const isValueOf = <Value extends string>(
  enumeration: Enumeration<Value>,
  text: string | null | undefined,
): text is Value => valuesOf(enumeration).some((value) => value === text);
