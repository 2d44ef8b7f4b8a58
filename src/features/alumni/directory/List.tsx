import { useState } from "react";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { PagedList } from "../../../components/list/PagedList";
import { Box } from "../../../core/theme";
import { AlumniCard, type AlumniRecord } from "../AlumniCard";
import { alumniList } from "../requests";
import { MessageSheet } from "./MessageSheet";

/** Finds alumni by their names. */
export function List() {
  const [search, setSearch] = useState("");
  const [opened, setOpened] = useState<AlumniRecord["id"]>();
  const [recipient, setRecipient] = useState<AlumniRecord>();
  return (
    <>
      <Box paddingHorizontal="m" paddingTop="m">
        <MySearchInput placeholder="Cari nama..." onSearch={setSearch} />
      </Box>
      <PagedList<AlumniRecord>
        query={{ ...alumniList(search), pagination: !search }}
        renderItem={({ item }) => (
          <AlumniCard
            data={item}
            active={opened}
            gotoDet={() => setOpened(opened === item.id ? undefined : item.id)}
            onPress={() => setRecipient(item)}
          />
        )}
        ItemSeparatorComponent={null}
        emptyMessage="Tidak Ada Data"
      />
      <MessageSheet to={recipient} setTo={setRecipient} />
    </>
  );
}
