/// <reference types="@storybook/react-native/metro-env" />
import { createElement, type ComponentType, type ReactElement } from 'react';

type Args = Record<string, unknown>;
/**
 * Gets the story as a component, not an element, so the decorator decides where to render it.
 */
type Decorator = (story: ComponentType, context: { args: Args }) => ReactElement;
type Annotations = {
  args?: Args;
  render?: (args: Args) => ReactElement;
  decorators?: Decorator | Decorator[];
  parameters?: {
    layout?: 'fullscreen' | 'padded';
    /** The label of a button to press before the story's screenshot is taken. */
    pressFirst?: string;
  };
};
type StoryFile = { default: Annotations & { component?: ComponentType<Args> } } & Record<string, Annotations>;

export type Story = { id: string; isFullScreen: boolean; pressFirst?: string; Component: ComponentType };

/**
 * Metro resolves this call when it bundles, so the arguments must be literals. The search starts
 * at `src/modules` and includes its subfolders.
 */
const files = require.context('../..', true, /\.stories\.tsx$/);

/** Every story, named `Component/Story`. */
export const stories: readonly Story[] = files
  .keys()
  .sort()
  .flatMap((path: string) => {
    // The default export holds what the file's stories share. Each other export is taken for a
    // story, so a story file must not export helpers.
    const { default: meta, ...named }: StoryFile = files(path);
    // `./common/components/Alert.stories.tsx` becomes `Alert`. The folder is dropped, so file
    // names must differ across folders for the ids to be unique.
    const component = path.replace(/^.*\/(.+)\.stories\.tsx$/, '$1');
    return Object.entries(named).map(([name, story]) => compose(`${component}/${name}`, meta, story));
  });

/**
 * Merges the file's annotations with the story's own, which win key by key.
 */
function compose(id: string, meta: StoryFile['default'], story: Annotations): Story {
  const args = { ...meta.args, ...story.args };
  const render = story.render ?? meta.render ?? ((given: Args) => createElement(meta.component ?? 'div', given));
  const Bare: ComponentType = () => render(args);
  const decorators = [story.decorators ?? [], meta.decorators ?? []].flat();
  // The story's own decorators come first in the list and so end up innermost: `[a, b]` gives b
  // around a around the bare story.
  const Component = decorators.reduce<ComponentType>((Inner, decorate) => () => decorate(Inner, { args }), Bare);
  const { layout, pressFirst } = { ...meta.parameters, ...story.parameters };
  return { id, isFullScreen: layout === 'fullscreen', pressFirst, Component };
}
