import type { FormMessages } from '@/modules/common';

export type FormRule<Values> = { path: keyof FormMessages<Values>; fails: boolean; message: string };

/** A form's rules, checked against its values. */
export type FormSchema<Values> = (values: Values) => FormRule<Values>[];

/** Makes `useForm`'s validator. Where a field breaks several rules, the last one's message shows. */
export const validateFormSchema =
  <Values>(schema: FormSchema<Values>) =>
  (values: Values): FormMessages<Values> => {
    const messages: FormMessages<Values> = {};
    for (const { path, fails, message } of schema(values)) if (fails) messages[path] = message;
    return messages;
  };
