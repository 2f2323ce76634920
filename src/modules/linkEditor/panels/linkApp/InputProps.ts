import type { ComponentType } from 'react';
import type { useForm } from '@/modules/common';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';

type ElementProps = {
  element: LinkAppSettingsElement;
  /** Called when the user starts to add a file. The promise resolves once the field has it, or it has failed. */
  onUploadStart?: (upload: Promise<void>) => void;
};

export type FormInputProps = ElementProps & { form: ReturnType<typeof useForm<LinkAppData>> };

export type InputProps = ElementProps & {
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
