import type { ReactNode } from "react";
import { Container } from "./Container";
import { ScrollView } from "./ScrollView";

interface FormPageProps {
  /** From the tap on the form's button to the answer. */
  saving?: boolean;
  children: ReactNode;
}

/** What a short form stands in. */
export const FormPage = ({ saving, children }: FormPageProps) => (
  <Container>
    <ScrollView saving={saving} contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
      {children}
    </ScrollView>
  </Container>
);
