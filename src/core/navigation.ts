import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from "@react-navigation/native";

/** The name of every route, with the parameters that its screen reads. src/app/routeParams.ts fills in the routes. */
// biome-ignore lint/suspicious/noEmptyInterface: the core doesn't know the application's routes
export interface RouteParams {}

export type RouteName = keyof RouteParams & string;

/** A route that opens without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

/**
 * The parameters that follow a route's name in a call. They are optional for a name that the compiler can't know, and
 * for a misspelt one, so that the compiler complains about the name and not about the parameters.
 */
type ParamsOf<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: RouteParams[Name]]
  : [RouteName] extends [Name]
    ? [params?: object]
    : [params: RouteParams[Name]];
export type Go = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) => void;

/**
 * Lets the functions below open and close screens from anywhere in the code. They do nothing until the first screen
 * shows.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route by name, or goes back to it if it is already open in its stack. "main" always means the application's
 * main screen, also within a stack whose own first route has that name.
 */
export const navigate: Go = (name, ...[params]) => {
  if (!navigationRef.isReady()) return;
  const target = name === "main" ? navigationRef.getRootState()?.key : undefined;
  navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target });
};

/** Goes back to an open route with a result; the parameters that it already has stay. */
export const returnTo = <Name extends RouteName>(name: Name, params: Partial<RouteParams[Name]>): void => {
  if (navigationRef.isReady()) navigationRef.navigate<string>(name, params, { pop: true, merge: true });
};

export const goBack = (): void => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/** Puts a route in the place of the open screen. "main" closes all screens and starts the main screen anew. */
export const replace: Go = (name, ...[params]) => {
  if (!navigationRef.isReady()) return;
  if (name === "main") navigationRef.resetRoot({ routes: [{ name, params }] });
  else navigationRef.dispatch(StackActions.replace(name, params));
};

/** Puts a route on top, also when it is already open. */
export const push: Go = (name, ...[params]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
};
