type Navigator = {
  navigate: (name: string, parameters?: object) => void;
  /** The name of the route in front; empty while there is none. */
  getCurrentRouteName: () => string;
};

let navigator: Navigator | undefined;

/** The route in front, for whoever tells where something happened. */
export const currentRouteName = (): string => navigator?.getCurrentRouteName() ?? '';

/** Code outside screens navigates by `navigateTo`, which knows the routes and their parameters. */
export const navigateByName: Navigator['navigate'] = (name, parameters) => navigator?.navigate(name, parameters);

export function registerNavigator(next: Navigator): void {
  navigator = next;
}
