import { memo } from "react";
import { StyleSheet } from "react-native";
import { inks, Text } from "../../core/theme";
import { Icons } from "../look/Icons";
import { raised } from "../look/raised";
import { Tap } from "../look/Tap";
import { SearchBox } from "./SearchBox";
import { useDebouncedText } from "./useDebouncedText";

interface SearchInputProps {
  placeholder?: string;
  onPress?: () => void;
}

/** A button that looks like a search box and opens the search. */
export default function SearchInput({ placeholder, onPress }: SearchInputProps) {
  return (
    <Tap label={placeholder} onPress={onPress} dim={1} style={styles.bar}>
      <Text variant="placeholder" numberOfLines={1} style={styles.text}>
        {placeholder}
      </Text>
      <Icons.Feather name="search" size={20} color={inks.primary} />
    </Tap>
  );
}

interface RNSearchInputProps {
  onSearch: (text: string) => void;
  onChangeText?: (text: string) => void;
  placeholder?: string;
}

/** A search box that also calls `onSearch` once with an empty text when it is first shown. */
export const RNSearchInput = memo(function RNSearchInput({ placeholder, ...reports }: RNSearchInputProps) {
  const [text, setText] = useDebouncedText("", { ...reports, searchAtFirst: true });
  return <SearchBox text={text} setText={setText} placeholder={placeholder} />;
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 10,
    borderRadius: 8,
    backgroundColor: "white",
    ...raised(3),
  },
  text: { flex: 1, padding: 14 },
});
