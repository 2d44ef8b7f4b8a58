import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { verificationIlustrations } from "../../../assets/illustrations/roles";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { Container } from "../../../components/page/Container";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { callCustomerCenter } from "../../../core/contact";

interface ApplicationPageProps {
  role: string;
  refreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
  /** Stand side by side below the page. */
  buttons: ReactNode;
}

const isKnown = (role: string): role is keyof typeof verificationIlustrations =>
  Object.hasOwn(verificationIlustrations, role);

/** The page on which the user applies for a role: a picture of the role, the state of the application, and buttons. */
export function ApplicationPage({ role, refreshing, onRefresh, children, buttons }: ApplicationPageProps) {
  const Illustration = verificationIlustrations[isKnown(role) ? role : "teacher"];
  return (
    <Container>
      <ScrollView
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={styles.content}
      >
        <View style={styles.picture}>
          <Illustration width="100%" height="100%" />
        </View>
        {children}
      </ScrollView>
      <ButtonRow padding="m">{buttons}</ButtonRow>
    </Container>
  );
}

/** Lets the user write to the administrators about an application. */
export const AskAdmin = ({ about }: { about: string }) => (
  <Button
    label="Hubungi Admin"
    bgColor="transparent"
    textColor="secondary"
    bordered
    onPress={() => callCustomerCenter(about)}
  />
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  picture: { aspectRatio: 5 / 3 },
});
