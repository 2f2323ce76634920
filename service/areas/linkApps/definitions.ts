/*
 * Holds the settings form of each link app as plain data and looks it up by id. A definition lists
 * form elements, and an element of type array contains further elements, so forms can nest. The
 * ids derived from the table drive the list of link apps and the test that compares it with the
 * URL patterns. Lookups hand out the shared objects themselves, so whoever receives a definition
 * must leave it unchanged.
 */
import { notFound } from '../../base/refusal.ts';

/** The app builds a link app's settings form from this. The field names are those of the real service. */
export type Definition = {
  /**
   * The one required field. It also serves as the tagline when there is no overview.
   */
  title: string;
  icon?: string;
  /**
   * Its description becomes the tagline of the link app in protectedLinks.ts.
   */
  overview?: { description: string };
  has_settings?: boolean;
  /**
   * True for apps that start from a URL. Such an app also needs a pattern among the link-app
   * patterns in linkInfo/urls.ts, or the test that goes through these ids fails.
   */
  has_url?: boolean;
  /**
   * May be absent, as for cameo, so code that spreads or maps it needs a fallback.
   */
  elements?: Element[];
};

/**
 * Only id and inputType are required. Which of the other fields have a meaning depends on the
 * input type.
 */
type Element = {
  id: string;
  inputType: string;
  title?: string;
  label?: string;
  description?: string;
  placeholder?: string;
  /**
   * The type follows the input: true for a switch, 5 for a number, the value of an option for a
   * radio group, and for linkBehavior the name of a label field.
   */
  defaultValue?: unknown;
  /**
   * The limits apply to different inputs: the lengths to text, max and maxSize to files, where max
   * is a number of files. The same max fills the (:max) in a file input's label.
   */
  validation?: {
    required?: boolean;
    minLength?: number;
    maxLength?: number;
    /**
     * A regular expression kept as a string, so that the definition can be sent as JSON. Its
     * backslashes are doubled in the source: the one for dates to show accepts one or two digits,
     * thus "7" and "42" but not "100".
     */
    pattern?: string;
    max?: number;
    maxSize?: number;
  };
  /**
   * The choices of a radio or select input. A default must repeat the value of one of them, not
   * its label.
   */
  options?: { value: string; label: string }[];
  linkBehaviorLabels?: { embedLabel?: string; linkOffLabel?: string };
  /**
   * MIME types, not file extensions.
   */
  accept?: string[];
  multiple?: boolean;
  /**
   * Texts for the list editor. The item_format refers to the nested elements by id, so renaming
   * "day" or "hours" there means changing the format as well.
   */
  array_options?: Record<string, string>;
  /**
   * The fields of a single entry in the list. They have the same shape as top-level elements, with
   * their own validation and defaults.
   */
  array_elements?: Element[];
};

/**
 * Makes the choice between embedding and linking off, with wording for one app. The default is the
 * name of a label field, not the label's text. Typeform turns it round by spreading the result and
 * then setting "linkOffLabel"; the override has to come after the spread to take effect. The id is
 * fixed, so a form can hold only one such element without a clash.
 */
const behaviour = (embedLabel: string, linkOffLabel: string): Element => ({
  id: 'behaviour',
  inputType: 'linkBehavior',
  title: 'When a visitor taps the link',
  linkBehaviorLabels: { embedLabel, linkOffLabel },
  defaultValue: 'embedLabel',
});

/**
 * Stands outside the table because text-and-media builds on it: that app takes over icon, overview
 * and has_url, replaces the title, and puts this textarea between its headline and its pictures. A
 * change to the textarea therefore reaches both apps.
 */
const text: Definition = {
  title: 'Note',
  icon: 'text',
  overview: { description: 'Say it in your own words, right on your Corvessa.' },
  has_url: false,
  elements: [
    {
      id: 'text',
      inputType: 'textarea',
      title: 'Text',
      label: 'What you want to say',
      placeholder: 'Write something',
      validation: { required: true, maxLength: 2000 },
    },
  ],
};

/** By link-app id. Together they cover every input type that the app can render. */
const DEFINITIONS: Record<string, Definition> = {
  text,
  'text-and-media': {
    ...text,
    title: 'Text',
    elements: [
      {
        id: 'headline',
        inputType: 'text',
        title: 'Headline',
        label: 'A few words on top',
        validation: { maxLength: 60 },
      },
      ...(text.elements ?? []),
      {
        id: 'images',
        inputType: 'file',
        title: 'Pictures',
        label: 'Add up to (:max) images',
        accept: ['image/jpeg', 'image/png'],
        multiple: true,
        validation: { max: 3 },
      },
      {
        id: 'buttonLabel',
        inputType: 'text',
        title: 'Button',
        description: 'Optional. It stands below your text.',
        label: 'Button text',
        placeholder: 'Read more',
      },
      { id: 'buttonUrl', inputType: 'url', label: 'Where the button leads', placeholder: 'https://' },
    ],
  },
  document: {
    title: 'Document',
    icon: 'file',
    overview: { description: 'Share a price list, a menu or a pattern.' },
    has_url: false,
    elements: [
      {
        id: 'file',
        inputType: 'file',
        title: 'Your document',
        label: 'Add (:max) PDF',
        accept: ['application/pdf'],
        validation: { required: true, max: 1, maxSize: 20_000_000 },
      },
      { id: 'allowDownload', inputType: 'switch', label: 'Visitors may download it', defaultValue: true },
      behaviour('Show the first page', 'Open the document'),
    ],
  },
  'go-fund-me': {
    title: 'GoFundMe',
    overview: { description: 'Show how far your fundraiser has come.' },
    has_url: true,
    elements: [behaviour('Show the fundraiser on my Corvessa', 'Link off to the fundraiser')],
  },
  reddit: {
    title: 'Reddit',
    has_url: true,
    elements: [
      behaviour('Show the latest posts', 'Link off to Reddit'),
      {
        id: 'sort',
        inputType: 'radio',
        title: 'Posts to show',
        defaultValue: 'new',
        options: [
          { value: 'new', label: 'The newest' },
          { value: 'top', label: 'The best of the week' },
        ],
      },
    ],
  },
  typeform: {
    title: 'Typeform',
    icon: 'question-mark',
    has_url: true,
    elements: [{ ...behaviour('Show the form on my Corvessa', 'Link off to the form'), defaultValue: 'linkOffLabel' }],
  },
  bandsintown: {
    title: 'Bandsintown',
    has_url: true,
    elements: [
      {
        id: 'artist',
        inputType: 'text',
        title: 'Artist',
        label: 'Name on Bandsintown',
        validation: { required: true, minLength: 2 },
      },
      {
        id: 'count',
        inputType: 'number',
        title: 'Dates to show',
        label: 'Up to 99',
        defaultValue: 5,
        validation: { pattern: '^\\d{1,2}$' },
      },
      {
        id: 'isOwnArtist',
        inputType: 'switch',
        label: 'I am this artist, or may publish their dates',
        validation: { required: true },
      },
      { id: 'connect', inputType: 'button', title: 'Connect your account' },
    ],
  },
  'opening-hours': {
    title: 'Opening hours',
    has_url: false,
    elements: [
      {
        id: 'days',
        inputType: 'array',
        title: 'When you are there',
        validation: { required: true },
        array_options: {
          item_format: '{{day}}, {{hours}}',
          add_item_button_text: 'Add a day',
          add_second_item_button_text: 'Add another day',
          add_item_title: 'New day',
          edit_item_title: 'Change the day',
        },
        array_elements: [
          { id: 'day', inputType: 'text', title: 'Day', label: 'One day or several', validation: { required: true } },
          {
            id: 'hours',
            inputType: 'text',
            title: 'Hours',
            label: 'From and until',
            placeholder: '10 to 18',
            validation: { required: true },
          },
          {
            id: 'admission',
            inputType: 'radio',
            title: 'Who can come',
            defaultValue: 'anyone',
            options: [
              { value: 'anyone', label: 'Anyone' },
              { value: 'booked', label: 'By appointment only' },
            ],
          },
          { id: 'picture', inputType: 'file', title: 'Picture', accept: ['image/jpeg', 'image/png'] },
        ],
      },
      {
        id: 'directions',
        inputType: 'file',
        title: 'How to get there',
        accept: ['application/pdf'],
        multiple: true,
        validation: { max: 2 },
      },
    ],
  },
  cameo: { title: 'Cameo', icon: 'reviews', has_settings: false, has_url: true },
  // Uses an input type that the app can't render yet.
  gleam: {
    title: 'Gleam',
    has_url: true,
    elements: [
      { id: 'campaign', inputType: 'select', title: 'Competition', options: [{ value: 'a', label: 'Spring' }] },
    ],
  },
};

/**
 * Keys come in the order in which the table lists them, so that order is also the one in which the
 * link apps are returned.
 */
export const LINK_APP_IDS = Object.keys(DEFINITIONS);

/**
 * The single way to a definition from outside, so that an unknown id gets the same refusal in
 * queries, routes and new links.
 */
export function definitionOf(id: string): Definition {
  // The id can come straight from a request path. Without hasOwn, a name such as "constructor"
  // would find a property inherited from Object and be returned as if it were a definition.
  const definition = Object.hasOwn(DEFINITIONS, id) ? DEFINITIONS[id] : undefined;
  if (!definition) throw notFound('Link app');
  return definition;
}
