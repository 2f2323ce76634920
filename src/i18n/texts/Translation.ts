type SameLength<List> = { readonly [Index in keyof List]: string };

/** The texts of an English file in another language: no key may be missing, and lists keep their length. */
export type Translation<English> = {
  readonly [Key in keyof English]: English[Key] extends string
    ? string
    : English[Key] extends readonly string[]
      ? SameLength<English[Key]>
      : English[Key];
};
