import type { BoxProps } from "@shopify/restyle";
import type { TextStyle } from "react-native";
import { Row } from "../../components/look/Row";
import { ScoreValue, type ScoreValueProps } from "../../components/look/ScoreValue";
import type { Theme } from "../../core/theme";

interface ScoreItemProps extends Omit<ScoreValueProps, "customColor"> {
  title: string;
  description?: string;
  isRemedi?: boolean;
  textTransform?: TextStyle["textTransform"];
  containerStyle?: BoxProps<Theme>;
  onPress?: () => void;
}

/** A score and what it was given for. */
export function ScoreItem({ title, description, isRemedi, containerStyle, onPress, ...props }: ScoreItemProps) {
  const { textVariant = "biggerbold", textTransform = "capitalize", ...value } = props;
  const missing = typeof value.score === "number" ? undefined : "Anda belum menambahkan penilaian";
  return (
    <Row
      left={<ScoreValue {...value} textVariant={textVariant} />}
      title={title === "nh" ? "Nilai" : title}
      titleVariant={textVariant}
      titleStyle={{ textTransform }}
      lines={[description || missing]}
      lineColor="greyDark"
      onPress={onPress}
      gap="m"
      padding={undefined}
      paddingRight="m"
      marginTop="m"
      borderRadius="m"
      backgroundColor={isRemedi ? "greyLight" : "warningLighter"}
      {...(containerStyle as object)}
    />
  );
}
