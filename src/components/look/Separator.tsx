import { Box } from "../../core/theme";

export const Separator = () => <Box height={3} backgroundColor="green" />;
