import { coming_soon as Picture } from "../../assets/illustrations/comingSoon";
import { Box, Text } from "../../core/theme";

interface VisitOfficeProps {
  title: string;
  /** Whose offices take and pay cash. */
  name: string;
}

/** Cash changes hands at a counter: there is nothing to send. */
export const VisitOffice = ({ title, name }: VisitOfficeProps) => (
  <Box alignItems="center" marginTop="m">
    <Picture width="100%" height={300} />
    <Text variant="title_2" textAlign="center" accessibilityRole="header" marginBottom="s">
      {title}
    </Text>
    <Text variant="body_2" textAlign="center">
      {`Silahkan kunjungi ${name} terdekat untuk melanjutkan.`}
    </Text>
  </Box>
);
