import { type Dispatch, type SetStateAction, useState } from "react";
import { Fields } from "../../../components/form/Fields";
import { RadioButton } from "../../../components/form/RadioButton";
import { TextInput } from "../../../components/form/TextInput";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { Loaded } from "../../../components/page/Loaded";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { useHeld } from "../../../components/window/useHeld";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useSaving } from "../form/useSaving";
import { once } from "../lasting";
import type { MajlisGroup } from "../records";
import { majelisList, saveMajelis, topicList } from "../requests";

/** What the form is about: a new study group, or one that is changed. */
export interface Editing {
  majelis?: MajlisGroup;
}

interface MajelisFormProps {
  editing: Editing | undefined;
  setEditing: Dispatch<SetStateAction<Editing | undefined>>;
}

/** Names a study group and says what it teaches. */
export const MajelisForm = ({ editing, setEditing }: MajelisFormProps) => (
  <SubjectSheet subject={editing} setSubject={setEditing} height="auto">
    {({ majelis }, close) => <Form majelis={majelis} onClose={close} onEmpty={() => setEditing({})} />}
  </SubjectSheet>
);

/** An emptied form stands for a new study group. */
function Form({ majelis, onClose, onEmpty }: Editing & { onClose: () => void; onEmpty: () => void }) {
  const [name, setName] = useState(majelis?.majlis_name ?? "");
  const [former] = useState(() => majelis?.topics.map(({ topic_id }) => topic_id) ?? []);
  const [chosen, setChosen] = useState(former);
  useHeld(name !== (majelis?.majlis_name ?? "") || chosen !== former);
  const topics = useList({ ...topicList(), ...once });
  const [save, saving] = useSaving({
    ...{ call: saveMajelis(), held: majelisList(), stored: majelis, body: { name, topic_ids: chosen } },
    onSaved: (_row, _isNew, isShown) => isShown && onClose(),
  });
  const toggle = (topic: number) =>
    setChosen((now) => (now.includes(topic) ? now.filter((other) => other !== topic) : [...now, topic]));
  return (
    <Fields saving={saving} style={{ gap: 16 }}>
      <TextInput
        placeholder="Masukkan Nama Majelis"
        bordered
        value={name}
        onChangeText={setName}
        rightIcon={{ icon: <Icons.Feather name="x" size={18} />, label: "Kosongkan", onPress: onEmpty }}
      />
      <Text variant="caption">Pilih topik-topik majelis:</Text>
      <Loaded read={topics}>
        {(rows) => (
          <Box flexDirection="row" flexWrap="wrap" columnGap="m">
            {rows.map((topic) => (
              <RadioButton
                key={topic.id}
                type="check"
                flex={0}
                title={topic.name}
                active={chosen.includes(topic.id)}
                onPress={() => toggle(topic.id)}
              />
            ))}
          </Box>
        )}
      </Loaded>
      <MainButton label={majelis ? "Ubah" : "Simpan"} loading={saving} onPress={save} />
    </Fields>
  );
}
