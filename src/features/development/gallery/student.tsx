import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import { Loaded } from "../../../components/page/Loaded";
import { push } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { type StudentLink, studentLinks } from "../../students";

type Page = "santri_karakter" | "santri_organization_details" | "santri_program";

const pages: Record<Page, string> = {
  santri_karakter: "Character",
  santri_organization_details: "An organisation",
  santri_program: "Programmes",
};

const open = (screen: Page, data: StudentLink) =>
  push("main", {
    screen: "home",
    params: { screen: "student", initial: false, params: { screen, params: { data } } },
  });

/** Opens pages that no menu leads to, for the first of the user's children. */
export default function Student() {
  const read = useList({ ...studentLinks(), loginedOnly: true });
  return (
    <Loaded read={read}>
      {([student]) => (
        <FormPage>
          {student &&
            (Object.keys(pages) as Page[]).map((page) => (
              <MainButton key={page} label={pages[page]} onPress={() => open(page, student)} />
            ))}
        </FormPage>
      )}
    </Loaded>
  );
}
