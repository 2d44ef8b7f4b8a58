import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from "@react-navigation/native";

/** Every route's name with what its screens read. src/app/routeParams.ts fills it from the route tables. */
// biome-ignore lint/suspicious/noEmptyInterface: the core doesn't know the application's routes
export interface RouteParams {}

export type RouteName = keyof RouteParams & string;

/** A route that opens without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

/** What follows a name. For one that can't be told, or is misspelt, parameters stay optional: the name is the fault. */
type ParamsOf<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: RouteParams[Name]]
  : [RouteName] extends [Name]
    ? [params?: object]
    : [params: RouteParams[Name]];
export type Go = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) => void;

/** Lets code that is no screen move between screens. Before the container shows, every call does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route by name; one that is already open in its stack is returned to. "main" is always the whole application's,
 * also from a stack whose own first route has that name.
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

/** Puts a route in the open screen's place. The main screen starts anew, and no way back leads to what was open in it. */
export const replace: Go = (name, ...[params]) => {
  if (!navigationRef.isReady()) return;
  if (name === "main") navigationRef.resetRoot({ routes: [{ name, params }] });
  else navigationRef.dispatch(StackActions.replace(name, params));
};

/** Puts a route on top, also when it is already open. */
export const push: Go = (name, ...[params]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
};
