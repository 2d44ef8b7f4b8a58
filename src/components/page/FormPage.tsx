import type { ReactNode } from "react";
import { Container } from "./Container";
import { ScrollView } from "./ScrollView";

interface FormPageProps {
  /** True from the tap on the form's button until the service has answered. */
  saving?: boolean;
  children: ReactNode;
}

/** The page around a short form. */
export const FormPage = ({ saving, children }: FormPageProps) => (
  <Container>
    <ScrollView saving={saving} contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
      {children}
    </ScrollView>
  </Container>
);
