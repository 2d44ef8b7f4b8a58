import { NavigationContainer } from "@react-navigation/native";
import { ThemeProvider } from "@shopify/restyle";
import { QueryClientProvider } from "@tanstack/react-query";
import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { CustomisableAlert } from "../src/components/CustomisableAlert";
import { FloatingToastHost } from "../src/components/FloatingToastHost";
import { SheetHost } from "../src/components/SheetHost";
import { ToastLayer } from "../src/components/ToastLayer";
import { navigationRef } from "../src/core/navigation";
import { queryClient } from "../src/core/queries";
import { store } from "../src/core/store";
import theme from "../src/core/theme";

/** Draws an element as the application would: with the store, the theme, navigation and the hosts of messages. */
export const renderScreen = (element: ReactElement) =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider theme={theme}>
          <SafeAreaProvider>
            <NavigationContainer ref={navigationRef}>
              {element}
              <CustomisableAlert />
              <SheetHost />
              <FloatingToastHost />
              <ToastLayer />
            </NavigationContainer>
          </SafeAreaProvider>
        </ThemeProvider>
      </QueryClientProvider>
    </Provider>,
  );
