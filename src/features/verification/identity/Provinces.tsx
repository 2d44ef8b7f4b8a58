import { useState } from "react";
import { ScrollView } from "react-native";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { useQuery } from "../../../core/queries";
import { Text, useTheme } from "../../../core/theme";
import { onSearch } from "../../../helpers/text";
import { cities } from "../requests";

interface ProvincesProps {
  setCity: (name: string) => void;
  setProvinceModal: (visible: boolean) => void;
}

/** Searches for a city by its name. */
export function Provinces({ setCity, setProvinceModal }: ProvincesProps) {
  const { colors } = useTheme();
  const [typed, setTyped] = useState("");
  // A phone's keyboard puts a blank after each word that it suggests.
  const search = typed.trim();
  const enough = search.length > 1;
  const { data, error } = useQuery({ ...cities(search), enabled: enough, showError: false });
  const found = Array.isArray(data) ? onSearch(search, data, "name") : [];
  return (
    <>
      <MySearchInput
        placeholder="Cari"
        onSearch={setTyped}
        rightIcon={{ icon: <Icons.Feather name="search" size={20} color={colors.greyDark} /> }}
      />
      {!enough || !(data || error) ? (
        <Text variant="body_2" marginTop="m">
          Silahkan cari kota anda.
        </Text>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
          {!found.length && (
            <Text variant="body_2" marginTop="m">
              {data ? "Kota tidak ditemukan." : "Kota tidak dapat dicari. Harap periksa jaringan internet Anda."}
            </Text>
          )}
          {found.map(({ id, name }) => (
            <Row
              key={id}
              title={name}
              titleVariant="body_2"
              paddingHorizontal="xs"
              onPress={() => {
                setCity(name);
                setProvinceModal(false);
              }}
            />
          ))}
        </ScrollView>
      )}
    </>
  );
}
