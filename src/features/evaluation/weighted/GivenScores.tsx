import { useState } from "react";
import { Rows } from "../../../components/list/Rows";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { Box, inks, Text } from "../../../core/theme";
import { useRemove } from "../../../core/useRemove";
import { decodeEntities } from "../../../helpers/entities";
import { line } from "../../../helpers/text";
import { IndicatorItem } from "./IndicatorItem";
import { correctScore, deleteScore, type GivenScore } from "./requests";
import { ScoreSheet } from "./ScoreSheet";

interface GivenScoresProps {
  scores: GivenScore[];
  /** The name of the read that they come from. */
  list: string;
  onRemoved: () => void;
}

/** The scores that a student has, to correct and to delete. */
export function GivenScores({ scores, list, onRemoved }: GivenScoresProps) {
  const [chosen, choose] = useState<GivenScore>();
  const [sheet, setSheet] = useState<"correct" | "delete">();
  const [score, setScore] = useState("");
  const onSettled = () => refresh(list);
  const [correct] = useMutation({ ...correctScore(), onSettled });
  const [remove] = useRemove({ ...deleteScore(), onSuccess: onRemoved, onSettled });
  const open = (given: GivenScore, sheet: "correct" | "delete") => {
    choose(given);
    setScore(String(given.score));
    setSheet(sheet);
  };
  const close = () => setSheet(undefined);
  return (
    <>
      <Rows of={scores}>
        {(given) => (
          <Box flexDirection="row" alignItems="center" gap="m">
            <Box flex={1}>
              <Row
                title={line`${decodeEntities(given.assessment_type)} ( ${given.weight}% )`}
                right={<Text variant="bigbold">{given.score}</Text>}
                onPress={() => open(given, "correct")}
              />
            </Box>
            <Icons.Feather
              name="trash-2"
              size={20}
              color={inks.danger}
              label={`Hapus ${decodeEntities(given.assessment_type)}`}
              onPress={() => open(given, "delete")}
            />
          </Box>
        )}
      </Rows>
      {chosen && (
        <>
          <ScoreSheet
            isVisible={sheet === "correct"}
            onClose={close}
            onPress={() => correct({ body: { id: chosen.id, score } })}
          >
            <IndicatorItem row={{ ...chosen, score }} onChange={setScore} />
          </ScoreSheet>
          <ScoreSheet
            isVisible={sheet === "delete"}
            onClose={close}
            label="Hapus"
            color="danger"
            onPress={() => remove({ body: { id: [chosen.id] } })}
          >
            <Text variant="title_2">{decodeEntities(chosen.assessment_type)}</Text>
            <Text variant="body_1">{line`Nilai ${chosen.score}`}</Text>
            <Text variant="body_1">Hapus Nilai Berikut ?</Text>
          </ScoreSheet>
        </>
      )}
    </>
  );
}
