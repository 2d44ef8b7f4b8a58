import type { ReactNode } from "react";
import { Container } from "../../components/Container";
import { ScrollView } from "../../components/ScrollView";

/** What a form of this feature stands in. */
export const Page = ({ children }: { children: ReactNode }) => (
  <Container>
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>{children}</ScrollView>
  </Container>
);
