import type { ComponentType } from 'react';
import type { useForm } from '@/modules/common';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';

export type FormInputProps = { form: ReturnType<typeof useForm<LinkAppData>>; element: LinkAppSettingsElement };

export type InputProps = {
  element: LinkAppSettingsElement;
  controller: {
    value: unknown;
    isInvalid: boolean;
    invalidMessage: string | undefined;
    /** A keystroke. It is saved at `onBlur`. */
    onChange: (value: unknown) => void;
    onBlur: () => void;
    /** A change that is complete at once. */
    onCommit: (value: unknown) => void;
  };
  /** Renders the fields of a list's items. Importing it would be a cycle, since it renders lists too. */
  FormInput: ComponentType<FormInputProps>;
};
