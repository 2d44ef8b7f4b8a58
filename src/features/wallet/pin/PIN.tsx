import { useIsFocused } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showToast } from "../../../core/messages";
import { type RouteName, returnTo } from "../../../core/navigation";
import { Text, useTheme } from "../../../core/theme";

const CELLS = [0, 1, 2, 3, 4, 5];

/** Asks for a PIN and goes on with it to the route that its caller names. */
export default function PIN({ route }: ScreenProps<{ screen: RouteName }>) {
  const { colors } = useTheme();
  const shown = useIsFocused();
  const pin = useRef("");
  const [count, setCount] = useState(0);
  const [typing, setTyping] = useState(false);
  const next = () =>
    pin.current ? returnTo(route.params.screen, { pin: pin.current }) : showToast("Harap masukkan PIN anda.");

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text variant="title_1" accessibilityRole="header">
        Masukkan Pin Anda
      </Text>
      <View>
        <View style={styles.cells} aria-hidden>
          {CELLS.map((place) => (
            <View
              key={place}
              style={[styles.cell, { borderColor: typing && place === Math.min(count, 5) ? "black" : colors.grey }]}
            >
              <Text variant="title_1">{place < count ? "●" : ""}</Text>
            </View>
          ))}
        </View>
        {/* Lies over the cells and takes what is typed; it keeps its own text. */}
        <TextInput
          accessibilityLabel="PIN"
          inputMode="numeric"
          secureTextEntry
          maxLength={CELLS.length}
          autoComplete="off"
          autoFocus
          caretHidden
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          onChangeText={(text) => {
            pin.current = text;
            setCount(text.length);
          }}
          onSubmitEditing={next}
          style={styles.input}
        />
      </View>
      <MainButton label="Lanjutkan" width={240} loading={!shown} onPress={next} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "white" },
  content: { flexGrow: 1, alignItems: "center", paddingVertical: 60, gap: 32 },
  cells: { flexDirection: "row", gap: 12 },
  cell: { width: 36, height: 48, borderBottomWidth: 2, alignItems: "center", justifyContent: "center" },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
