import { useState } from "react";
import { Rows } from "../../../components/list/Rows";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { refresh } from "../../../core/queries";
import type { PageData } from "../../../core/records";
import type { Call } from "../../../core/request";
import { Box, inks, Text } from "../../../core/theme";
import { useRemove } from "../../../core/useRemove";
import { withDashes } from "../../../helpers/text";
import { Correction } from "./Correction";
import { type AssessmentHistory, deleteScore, type GivenScore } from "./requests";
import { ScoreSheet } from "./ScoreSheet";

interface GivenScoresProps {
  scores: GivenScore[];
  /** The request that has loaded the scores. */
  list: Call<PageData<AssessmentHistory>>;
}

/** The scores that a pupil has, to correct and to delete. */
export function GivenScores({ scores, list }: GivenScoresProps) {
  const [correcting, correct] = useState<GivenScore>();
  const [chosen, choose] = useState<GivenScore>();
  const [deleting, setDeleting] = useState(false);
  const [remove] = useRemove({ ...deleteScore(), onSettled: () => refresh(list.name) });
  const ask = (given: GivenScore) => {
    choose(given);
    setDeleting(true);
  };
  return (
    <>
      <Rows of={scores}>
        {(given) => (
          <Box flexDirection="row" alignItems="center" gap="m">
            <Box flex={1}>
              <Row
                title={withDashes`${given.assessment_type} ( ${given.weight}% )`}
                right={<Text variant="bigbold">{given.score}</Text>}
                onPress={() => correct(given)}
              />
            </Box>
            <Icons.Feather
              name="trash-2"
              size={20}
              color={inks.danger}
              label={`Hapus ${given.assessment_type}`}
              onPress={() => ask(given)}
            />
          </Box>
        )}
      </Rows>
      <SubjectSheet subject={correcting} setSubject={correct} height="auto">
        {(given, close) => <Correction given={given} list={list} onClose={close} />}
      </SubjectSheet>
      {chosen && (
        <ScoreSheet
          isVisible={deleting}
          onClose={() => setDeleting(false)}
          label="Hapus"
          color="danger"
          onPress={() => remove({ body: { id: [chosen.id] } })}
        >
          <Text variant="title_2">{chosen.assessment_type}</Text>
          <Text variant="body_1">{withDashes`Nilai ${chosen.score}`}</Text>
          <Text variant="body_1">Hapus Nilai Berikut ?</Text>
        </ScoreSheet>
      )}
    </>
  );
}
