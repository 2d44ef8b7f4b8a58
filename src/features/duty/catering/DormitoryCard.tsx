import { Row } from "../../../components/look/Row";
import { WordMenu } from "../../../components/page/WordMenu";
import { labelOf, mealSteps, stepChoices } from "../steps";

interface DormitoryCardProps {
  dormitory: { name?: string };
  /** The key of the present step. */
  step: string;
  onStep: (key: string) => void;
}

/** A dormitory and the step that its meal has reached. A menu offers the other steps. */
export function DormitoryCard({ dormitory: { name }, step, onStep }: DormitoryCardProps) {
  const title = name || "Tidak ada nama asrama";
  return (
    <Row
      title={title}
      flexWrap="wrap"
      borderRadius="s"
      right={
        <WordMenu
          label={title}
          word={labelOf(mealSteps, step)}
          color="primary"
          choices={stepChoices(mealSteps, step, onStep).map((choice) => ({ ...choice, disabled: choice.checked }))}
        />
      }
    />
  );
}
