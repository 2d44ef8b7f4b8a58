import { Row, type RowProps } from "../look/Row";

interface ChoiceRowProps extends RowProps {
  checked: boolean;
  onPress: () => void;
}

/** A row of a list that the user taps to choose it. */
export const ChoiceRow = ({ checked, ...row }: ChoiceRowProps) => (
  <Row
    titleVariant="body_1"
    minHeight={50}
    paddingVertical="s"
    backgroundColor={checked ? "primaryLightest" : "white"}
    {...row}
    checked={checked}
  />
);
