import type { ComponentType } from 'react';
import type { useForm } from '@/modules/common';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';

type ElementProps = {
  element: LinkAppSettingsElement;
  /** The subject of the choice of a file, as for `takeTurn`. */
  subject?: string;
  /** Called when the user starts to add a file. The promise resolves once the field has it, or it has failed. */
  onUploadStart?: (upload: Promise<void>) => void;
};

/** For what takes long, such as an upload: the update builds on the value that holds by then, and may run again. */
export type OnUpdate = (update: (value: unknown) => unknown) => void;

export type FormInputProps = ElementProps & {
  form: ReturnType<typeof useForm<LinkAppData>>;
  /** Saves without the form, which may have closed. By default the form takes the new value. */
  onUpdate?: OnUpdate;
};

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
    onUpdate: OnUpdate;
  };
  /** Renders the fields of a list's items. Importing it would be a cycle, since it renders lists too. */
  FormInput: ComponentType<FormInputProps>;
};
