import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Shell } from "../src/app/Shell";
import { queryClient } from "../src/core/queries";

/** Draws an element as the application would: with the store, the theme, navigation and the hosts of messages. */
export const renderScreen = (element: ReactElement) => render(<Shell>{element}</Shell>);

// Otherwise Jest waits for minutes, until the data in the cache expires.
afterEach(() => queryClient.clear());
