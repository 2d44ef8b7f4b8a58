import { memo } from "react";
import type { RNTextInputProps } from "./RNTextInput";
import { SearchBox } from "./SearchBox";
import { useDebouncedText } from "./useDebouncedText";

interface MySearchInputProps extends Pick<RNTextInputProps, "placeholder" | "containerStyle" | "rightIcon"> {
  /** The text that the box has at first. `onSearch` isn't called for this text. */
  search?: string;
  onSearch?: (text: string) => void;
  onChangeText?: (text: string) => void;
}

/** The search box above most lists. */
export const MySearchInput = memo(function MySearchInput({ search = "", ...props }: MySearchInputProps) {
  const { onSearch, onChangeText, ...box } = props;
  const [text, setText] = useDebouncedText(search, { onSearch, onChangeText });
  return <SearchBox text={text} setText={setText} style={{ height: 48 }} {...box} />;
});
