import type { ReactNode } from "react";
import { Container } from "./Container";
import { ScrollView } from "./ScrollView";

/** What a short form stands in. */
export const FormPage = ({ children }: { children: ReactNode }) => (
  <Container>
    <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>{children}</ScrollView>
  </Container>
);
