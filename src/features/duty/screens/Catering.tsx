import { useState } from "react";
import { SearchBox } from "../../../components/form/SearchBox";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { useList } from "../../../core/queries";
import { useToday } from "../../../core/today";
import { useUser } from "../../../core/user";
import { dayOf } from "../../../helpers/dates";
import { onSearch } from "../../../helpers/text";
import { DormitoryCard } from "../catering/DormitoryCard";
import { MealForm, type MealStep } from "../catering/MealForm";
import { mealsOf } from "../requests";
import { labelOf, mealSteps } from "../steps";
import { useDormitories } from "../useDormitories";

/** The step that a dormitory shows until a step of today's meal is recorded: the last step of the previous meal. */
const LAST = "returned_utensils";

/** Shows which step today's meal has reached in each dormitory, and records the next step. */
export default function Catering() {
  const { user } = useUser();
  const [search, setSearch] = useState("");
  const [step, setStep] = useState<MealStep>();
  const dormitories = useDormitories("catering");
  const today = mealsOf(user?.id, dayOf(useToday()));
  const meals = useList(today);
  const stepIn = (id: number) =>
    meals.data?.find(({ dormitory_id }) => String(dormitory_id) === String(id))?.status_type ?? LAST;

  const read = {
    data: meals.data && dormitories.data && onSearch(search, dormitories.data, "name"),
    isFetching: meals.isFetching || dormitories.isFetching,
    error: dormitories.error ?? meals.error,
    refetch: () => {
      meals.refetch();
      dormitories.refetch();
    },
  };
  return (
    <Container backgroundColor="background">
      <SearchBox text={search} setText={setSearch} placeholder="Cari asrama" containerStyle={{ margin: "m" }} />
      <WholeList
        read={read}
        renderItem={({ item: dormitory }) => (
          <DormitoryCard
            dormitory={dormitory}
            step={stepIn(dormitory.id)}
            onStep={(key) => setStep({ dormitory, key })}
          />
        )}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
      />
      <SubjectSheet subject={step} setSubject={setStep} height="auto" title={({ key }) => labelOf(mealSteps, key)}>
        {(step, close) => <MealForm step={step} onClose={close} />}
      </SubjectSheet>
    </Container>
  );
}
