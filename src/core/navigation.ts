import { createNavigationContainerRef, type ParamListBase, StackActions } from "@react-navigation/native";

/** Lets code that is no screen move between screens. Before the container shows, every call does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a route by name; one that is already open in its stack is returned to. */
export const navigate = (name: string, params?: object): void => {
  if (navigationRef.isReady()) navigationRef.navigate(name, params, { pop: true });
};

/** Goes back to an open route with a result; the parameters that it already has stay. */
export const returnTo = (name: string, params: object): void => {
  if (navigationRef.isReady()) navigationRef.navigate(name, params, { pop: true, merge: true });
};

export const goBack = (): void => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/** Puts a route in the open screen's place. The main screen starts anew, and no way back leads to what was open in it. */
export const replace = (name: string, params?: object): void => {
  if (!navigationRef.isReady()) return;
  if (name === "main") navigationRef.resetRoot({ routes: [{ name, params }] });
  else navigationRef.dispatch(StackActions.replace(name, params));
};

/** Puts a route on top, also when it is already open. */
export const push = (name: string, params?: object): void => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
};
