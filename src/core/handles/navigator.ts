type Navigator = {
  navigate: (name: string, parameters?: object) => void;
  /** The focused route's name; empty if there is none yet. */
  getCurrentRouteName: () => string;
};

let navigator: Navigator | undefined;

/** The focused route's name, for analytics and logs. */
export const currentRouteName = (): string => navigator?.getCurrentRouteName() ?? '';

/** Untyped: outside screens, use `navigateTo`, which checks the route and its params. */
export const navigateByName: Navigator['navigate'] = (name, parameters) => navigator?.navigate(name, parameters);

export function registerNavigator(next: Navigator): void {
  navigator = next;
}
