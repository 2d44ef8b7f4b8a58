import { type ComponentType, createElement, useEffect, useRef } from "react";
import { type Sheets, sheets, showAlert } from "../../core/messages";
import { tellUnopened } from "../../core/tellUnopened";

type Loaders = { [Name in keyof Sheets]: () => Promise<{ default: ComponentType<Sheets[Name]> }> };

const drawings: Loaders = {
  contacts: () => import("./ContactSheet"),
  notice: () => import("./NoticeSheet"),
};

const motions = {
  contacts: { animationIn: "slideInRight", animationOut: "slideOutRight" },
  notice: { animationIn: "slideInUp", animationOut: "slideOutDown" },
};

/** Draws the whole-screen sheets that core code asks for by name. Their code loads when they are first used. */
export function SheetHost() {
  const close = useRef<() => void>(undefined);
  useEffect(
    () =>
      sheets.register({
        show: async ({ name, ...content }) => {
          try {
            const { default: Sheet } = await drawings[name]();
            const customAlert = createElement(Sheet as ComponentType<typeof content>, content);
            close.current = showAlert({ alertType: "custom", customAlert, ...motions[name] });
          } catch {
            tellUnopened("Halaman tidak dapat dimuat. Harap periksa jaringan internet Anda.");
          }
        },
        hide: () => close.current?.(),
      }),
    [],
  );
  return null;
}
