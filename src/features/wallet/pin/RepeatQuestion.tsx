import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { closeAlert, showAlert } from "../../../core/messages";
import { Box, Text } from "../../../core/theme";
import { useThere } from "../../../core/useThere";
import { formatDateTime } from "../../../helpers/dates";
import { useMovedOn } from "./useMovedOn";

/** Which payment to send, if any, and what takes the question away once that has ended. */
interface Answer {
  answer?: "again" | "another";
  close?: () => void;
}

interface RepeatQuestionProps {
  /** What was paid, and when. */
  name: string;
  at: number;
  onAnswer: (answer: Answer) => void;
}

/** A tap that was meant for the PIN is no answer. */
const HURRY = 1000;

/** It may have taken the PIN pad's place, and so waits with the payer for the end. */
function RepeatQuestion({ name, at, onAnswer }: RepeatQuestionProps) {
  const there = useThere();
  const [sending, setSending] = useState(false);
  const opened = useRef(Date.now());
  const latest = useRef(onAnswer);
  useMovedOn(closeAlert);
  // Whoever leaves it sends nothing.
  useEffect(() => () => latest.current({}), []);

  const choose = (answer: Answer["answer"]) => () => {
    if (Date.now() - opened.current < HURRY) return;
    setSending(true);
    onAnswer({ answer, close: () => there.current && closeAlert() });
  };
  return (
    <Box {...card}>
      <ScrollView style={styles.texts} contentContainerStyle={{ gap: 16 }}>
        <Text variant="title_2" accessibilityRole="header">
          Transaksi yang sama belum ada jawabannya
        </Text>
        <Text variant="bold">{name}</Text>
        <Text variant="body_2">
          {`Dikirim pukul ${formatDateTime(new Date(at), "HH:mm")}, mungkin sudah berhasil atau masih diproses. Mengulanginya tidak membuat transaksi kedua.`}
        </Text>
      </ScrollView>
      <MainButton label="Ulangi yang tadi" loading={sending} onPress={choose("again")} />
      <Button label="Buat transaksi baru" secondary disabled={sending} onPress={choose("another")} />
      <Button label="Batal" secondary disabled={sending} onPress={closeAlert} />
    </Box>
  );
}

const card = {
  alignSelf: "stretch",
  maxHeight: "90%",
  marginHorizontal: "m",
  backgroundColor: "white",
  borderRadius: "s",
  padding: "m",
  gap: "m",
} as const;
// In a low window the buttons stay in reach.
const styles = StyleSheet.create({ texts: { flexGrow: 0, flexShrink: 1 } });

/** Windows that close with the PIN, or open to wait for the end, have done so by then. */
const SETTLED = 500;

export const askToRepeat = ({ key, name, at }: { key: string; name: string; at: number }): Promise<Answer> =>
  new Promise((resolve) => {
    let answered = false;
    const onAnswer = (answer: Answer) => {
      answered = true;
      resolve(answer);
    };
    const show = () =>
      showAlert({
        alertType: "custom",
        withWindow: true,
        customAlert: <RepeatQuestion key={key} {...{ name, at, onAnswer }} />,
        onBack: () => answered || closeAlert(),
      });
    setTimeout(show, SETTLED);
  });
