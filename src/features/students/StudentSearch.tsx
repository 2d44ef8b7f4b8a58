import type { ComponentProps } from "react";
import { MySearchInput } from "../../components/form/MySearchInput";
import { BRANCH_STUDENT_ID_TYPE } from "../../settings/app";

type StudentSearchProps = Pick<ComponentProps<typeof MySearchInput>, "onSearch" | "onChangeText">;

/** The search field above a list of pupils. */
export const StudentSearch = (props: StudentSearchProps) => (
  <MySearchInput
    containerStyle={{ margin: "m" }}
    placeholder={`Cari ${BRANCH_STUDENT_ID_TYPE} atau Nama disini ...`}
    {...props}
  />
);
