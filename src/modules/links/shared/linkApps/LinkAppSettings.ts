/** How the service describes the form of a link app. Other fields are left alone. */
export type LinkAppSettings = {
  /** The name of the link app, on its tab of the editor. */
  title?: string;
  /** The key of a built-in drawing. */
  icon?: string;
  overview?: { description?: string };
  has_settings?: boolean;
  has_url?: boolean;
  elements?: LinkAppSettingsElement[];
};

export type LinkAppSettingsElement = {
  /** The key of the element's value in what is saved. */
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
