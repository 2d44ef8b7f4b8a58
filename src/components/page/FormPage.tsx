import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Fields } from "../form/Fields";
import { Container } from "./Container";
import { ScrollView } from "./ScrollView";

interface FormPageProps {
  /** While the form is saved its fields take nothing. */
  saving?: boolean;
  children: ReactNode;
}

/** What a short form stands in. */
export const FormPage = ({ saving = false, children }: FormPageProps) => (
  <Container>
    <ScrollView contentContainerStyle={styles.grow}>
      <Fields saving={saving} style={styles.fields}>
        {children}
      </Fields>
    </ScrollView>
  </Container>
);

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  fields: { flexGrow: 1, padding: 16, gap: 16 },
});
