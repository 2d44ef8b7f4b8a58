import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Card } from "../../../components/look/Card";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { Box, Text } from "../../../core/theme";
import { periodOf } from "../BorrowingItem";
import { BORROWER_KINDS, LIBRARY_CARD_TYPES, nameOf } from "../cards";
import type { LibraryLoan } from "../records";

/** One loan with its days, the book and the borrower. */
export default function BorrowingDetailScreen({ route }: ScreenProps<{ item: LibraryLoan }>) {
  const { item } = route.params;
  return (
    <FormPage>
      <Card padding="m" borderRadius="s" gap="xs">
        {periodOf(item).map((line) => (
          <Text key={line} variant="body_1">
            {line}
          </Text>
        ))}
      </Card>
      <Block heading="Detail Buku" title={item.book_title}>
        <Text variant="body_2">{`Penulis: ${item.book_author || "-"}`}</Text>
        <Text variant="body_2">{`ISBN: ${item.book_isbn || "-"}`}</Text>
        <Text variant="body_2">{`ISSN: ${item.book_issn || "-"}`}</Text>
        <Text variant="body_2">{`Arsip: ${item.archive_no || "-"}`}</Text>
      </Block>
      <Block heading="Detail Peminjam" title={item.by_name}>
        <Text variant="bold" color="primary">
          {nameOf(BORROWER_KINDS, item.by)}
        </Text>
        <Text variant="body_2">
          {`No. ${nameOf(LIBRARY_CARD_TYPES, item.by_membership)}: ${item.by_no || item.by_nis || ""}`}
        </Text>
      </Block>
    </FormPage>
  );
}

/** A card with texts, beside an empty box where a picture could stand. */
const Block = ({ heading, title, children }: { heading: string; title?: string; children: ReactNode }) => (
  <Card padding="m" borderRadius="s" gap="s">
    <Text variant="subtitle_2" accessibilityRole="header">
      {heading}
    </Text>
    <Box flexDirection="row" gap="m">
      <Box backgroundColor="greyLight" borderRadius="xs" style={styles.picture} />
      <Box flex={1} gap="xs">
        <Text variant="title_1">{title || "-"}</Text>
        {children}
      </Box>
    </Box>
  </Card>
);

const styles = StyleSheet.create({ picture: { width: "25%", aspectRatio: 0.75 } });
