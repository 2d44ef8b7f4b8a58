import { coming_soon as Picture } from "../../assets/illustrations/comingSoon";
import { Box, Text } from "../../core/theme";

interface VisitOfficeProps {
  title: string;
  /** The office to go to. */
  name: string;
}

/** Tells the user to go to an office, which is the only way to pay in or withdraw cash. */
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
