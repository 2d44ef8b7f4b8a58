import type { ReactNode } from "react";
import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { RNTextInput, type RNTextInputProps } from "../../../components/form/RNTextInput";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { ScrollView } from "../../../components/page/ScrollView";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { timesOf, titleOf } from "../day/entries";
import type { DiaryParams, useDiary } from "./useDiary";

interface DiaryPageProps {
  params: DiaryParams;
  diary: ReturnType<typeof useDiary>;
  /** Stands above the photos; `children` stand below them. */
  head?: ReactNode;
  children: ReactNode;
}

/** The journal of one lesson or meeting. It is written once, and can only be read after that. */
export function DiaryPage({ params, diary, head, children }: DiaryPageProps) {
  const { item, selectedDate, initialData } = params;
  const { draft, change, save, isLoading } = diary;
  const { start, end } = timesOf(item);
  const images = initialData ? [initialData.image ?? ""].filter(Boolean) : draft.images;
  return (
    <Container loading={isLoading}>
      <ScrollView saving={isLoading} contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
        <Box>
          <Text variant="title_1">{titleOf(item)}</Text>
          <Text variant="body_2">{`${formatDateTime(selectedDate, "DD MMMM YYYY")}, ${start}-${end}`}</Text>
        </Box>
        {head}
        <ImageSelecter
          selectedImages={images}
          setSelectedImages={(images) => change({ images })}
          placeholder={initialData ? "Foto" : "Tambahkan Foto"}
          editable={!initialData}
        />
        {children}
        {!initialData && <MainButton label="Simpan" onPress={save} />}
      </ScrollView>
    </Container>
  );
}

/**
 * A text of several lines. It has no placeholder when it can only be read: that would look like the teacher's own
 * words.
 */
export const DiaryText = ({ placeholder, ...props }: RNTextInputProps) => (
  <RNTextInput numberOfLines={4} placeholder={props.editable === false ? "" : placeholder} {...props} />
);
