import type { TextInputChangeEvent } from "react-native";

export function cursorAfter({ target }: TextInputChangeEvent) {
  const field = target as unknown as HTMLInputElement;
  return {
    behind: field.value.slice(field.selectionEnd ?? field.value.length),
    moveTo: (place: number) => field.setSelectionRange(place, place),
  };
}
