import { useState } from "react";
import { useForm } from "react-hook-form";
import { PhotoBox } from "../../../components/capture/PhotoBox";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showToast } from "../../../core/messages";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { isChosen } from "../../../helpers/choice";
import { TopicChoice } from "../learning/TopicChoice";
import type { ExpertQuestion, ExpertTopic } from "../records";
import { type Question, questionList, saveQuestion, topicList } from "../requests";

interface Values {
  title: string;
  description: string;
}

const rows: FormRow<Values>[] = [
  { name: "title", label: "Pertanyaan", kind: "recordText" },
  { name: "description", label: "Deskripsi Pertanyaan", kind: "recordNote" },
];

/**
 * The form to ask an ustadz a question, or to change the question in its parameters. It closes only when the service
 * has accepted the question.
 */
export default function BuatPertanyaan({ route, navigation }: ScreenProps<ExpertQuestion | undefined>) {
  const { title = "", description = "", thumbnail, learn_from_expert_topics } = route.params ?? {};
  const { user } = useUser();
  const form = useForm<Values>({ mode: "onTouched", defaultValues: { title, description } });
  const [poster, setPoster] = useState(thumbnail ?? "");
  const topics = useList({ ...topicList(), showError: false });
  const [picked, setPicked] = useState<ExpertTopic[]>();
  // If the list of topics doesn't load, the question keeps its topics.
  const questionTopics = (learn_from_expert_topics ?? []).map((topic) => ({
    id: topic.topic_id,
    name: topic.topic_name,
  }));
  const chosen = picked ?? topics.data?.filter((topic) => isChosen(questionTopics, topic)) ?? questionTopics;

  const leave = useLeave(form.formState.isDirty || !!picked || poster !== (thumbnail ?? ""));
  const [send, { isLoading }] = useCreate<ExpertQuestion, { body: Question }>({
    ...saveQuestion(),
    refreshes: [questionList().name],
    stored: route.params,
    amend: ({ id }, { body }) => ({ ...saveQuestion(id), body }),
    onSuccess: (_, { body }) => {
      leave(navigation.goBack);
      // The user may not see the question, since it may stand far down in the list or under another topic.
      showToast(`Pertanyaan "${body.title}" berhasil disimpan.`);
    },
  });
  const submit = (values: Values) =>
    send({
      body: {
        type: "islam",
        title: values.title.trim(),
        description: values.description.trim(),
        thumbnail: poster,
        inquirer: { id: user?.id ?? 0, name: user?.name ?? "" },
        topics: chosen,
      },
    });
  return (
    <Container>
      <ScrollView saving={isLoading} style={{ flex: 1 }} contentContainerStyle={{ padding: 16, paddingTop: 0 }}>
        <RecordForm form={form} rows={rows} />
        <Heading text="Poster Pertanyaan" />
        <PhotoBox
          photo={poster}
          onTake={setPoster}
          onRemove={() => setPoster("")}
          label="Poster Pertanyaan"
          folder="pelanggaran"
          source="galery"
          style={{ aspectRatio: 16 / 9 }}
        />
        <Heading text="Pilih Topik Pertanyaan" />
        <Loaded read={topics}>{(all) => <TopicChoice topics={all} chosen={chosen} onChange={setPicked} />}</Loaded>
      </ScrollView>
      <Box padding="m">
        <MainButton label="Simpan Pertanyaan" loading={isLoading} onPress={form.handleSubmit(submit)} />
      </Box>
    </Container>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text variant="caption" marginTop="m" marginBottom="s">
    {text}
  </Text>
);
