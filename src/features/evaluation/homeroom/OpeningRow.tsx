import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { inks } from "../../../core/theme";

interface OpeningRowProps {
  title: string;
  subtitle: string;
  framed?: boolean;
  onPress: () => void;
}

/** A row that opens another page. */
export const OpeningRow = ({ title, subtitle, framed, onPress }: OpeningRowProps) => (
  <Row
    title={title}
    lines={[subtitle]}
    lineColor="greyDark"
    right={<Icons.Feather name="chevron-right" size={22} color={inks.text} />}
    minHeight={80}
    onPress={onPress}
    {...(framed && { borderWidth: 1, borderColor: "grey", borderRadius: "s" })}
  />
);
