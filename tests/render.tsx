import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Shell } from "../src/app/Shell";
import { queryClient } from "../src/core/queries";

/** Draws an element as the application would: with the store, the theme, navigation and the hosts of messages. */
export const renderScreen = (element: ReactElement) => render(<Shell>{element}</Shell>);

// Otherwise a screen could show what an earlier test has loaded.
afterEach(() => queryClient.clear());
