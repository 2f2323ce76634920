/** The service's definition of a link app's settings form. Only the fields that the app reads are typed. */
export type LinkAppSettings = {
  /** The link app's name, shown on its editor tab. */
  title?: string;
  /** The key of a built-in icon. */
  icon?: string;
  overview?: { description?: string };
  has_settings?: boolean;
  has_url?: boolean;
  elements?: LinkAppSettingsElement[];
};

export type LinkAppSettingsElement = {
  /** The key under which the element's value is saved. */
  id: string;
  inputType: string;
  title?: string;
  label?: string;
  description?: string;
  placeholder?: string;
  defaultValue?: unknown;
  validation?: {
    required?: boolean;
    minLength?: number;
    maxLength?: number;
    pattern?: string;
    max?: number;
    maxSize?: number;
  };
  options?: { value: string; label: string }[];
  linkBehaviorLabels?: Record<string, string>;
  accept?: string[];
  multiple?: boolean;
  array_options?: {
    item_format?: string;
    add_item_button_text?: string;
    add_second_item_button_text?: string;
    add_item_title?: string;
    edit_item_title?: string;
  };
  array_elements?: LinkAppSettingsElement[];
};

/** A link app's values by element id. The link's context stores them as JSON, in `data`. */
export type LinkAppData = Readonly<Record<string, unknown>>;
