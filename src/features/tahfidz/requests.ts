import type { Call } from "../../core/request";
import type {
  MajlisGroup,
  MajlisStudent,
  RecitationMethod,
  RecitationProgress,
  RecitationStage,
  RecitationTarget,
  RecitationTopic,
  UserType,
} from "./records";

const academics = { endpoint: "endpointAcademics" } as const;

export interface Pupil {
  student_id: number;
  student_nis: string;
}

export const topicList = (): Call<RecitationTopic[]> => ({
  ...academics,
  name: "recitation_topics",
  url: "recitation/topic/list",
});

export const majelisList = (): Call<MajlisGroup[]> => ({
  ...academics,
  name: "majelis",
  url: "recitation/topic/majlis",
  params: { topic_id: "" },
});

export const saveMajelis = (): Call<MajlisGroup> => ({
  ...academics,
  name: "save_majelis",
  needsData: true,
  method: "post",
  url: "recitation/topic/majlis",
});

export const deleteMajelis = (): Call<unknown> => ({
  ...academics,
  name: "delete_majelis",
  needsData: true,
  method: "delete",
  url: "recitation/majlis?id=",
});

export const memberList = (majlis_id: number, user_id: number, search: string): Call<MajlisStudent[]> => ({
  ...academics,
  name: "majlis_santri_list",
  url: "academic/ustadz/student/list",
  params: { search, user_id, majlis_id },
});

export const addMember = (): Call<unknown> => ({
  ...academics,
  name: "add_member",
  method: "post",
  url: "academic/ustadz/student",
});

export const removeMember = (): Call<unknown> => ({
  ...academics,
  name: "remove_member",
  method: "delete",
  url: "academic/ustadz/student?student_tahfidz_id=",
});

/** Guardians load the lists from addresses of their own. */
const asParent = (userType: UserType) => (userType === "parent" ? "/parent" : "");

export const targetList = (pupil: Pupil, topic_id: number, userType: UserType): Call<RecitationTarget[]> => ({
  ...academics,
  name: "recitation_targets",
  method: "post",
  url: `recitation/student${asParent(userType)}/list/v2`,
  params: { topic_id, is_ustadz: userType === "murobbi" || userType === "ustadz" ? 1 : 0 },
  body: pupil,
});

export const saveTarget = (): Call<RecitationTarget> => ({
  ...academics,
  name: "save_target",
  needsData: true,
  method: "post",
  url: "recitation/student/v2",
});

export const deleteTarget = (): Call<unknown> => ({
  ...academics,
  name: "delete_target",
  needsData: true,
  method: "delete",
  url: "recitation/student?id=",
});

export const progressList = (recitation_id: number, pupil: Pupil, userType: UserType): Call<RecitationProgress[]> => ({
  ...academics,
  name: "recitation_progress",
  method: "post",
  url: `recitation/student${asParent(userType)}/progress/list`,
  body: { recitation_id, ...pupil },
});

export const saveProgress = (): Call<RecitationProgress> => ({
  ...academics,
  name: "save_progress",
  needsData: true,
  method: "post",
  url: "recitation/student/progress/v2",
});

export const deleteProgress = (): Call<unknown> => ({
  ...academics,
  name: "delete_progress",
  needsData: true,
  method: "delete",
  url: "recitation/student/progress?",
});

export const stageList = (topic_id: number): Call<RecitationStage[]> => ({
  ...academics,
  name: "recitation_stages",
  url: "recitation/topic/type/list",
  params: { topic_id },
});

export const methodList = (topic_id: number, type_id: number): Call<RecitationMethod[]> => ({
  ...academics,
  name: "recitation_methods",
  url: "recitation/topic/type/method/list",
  params: { topic_id, type_id },
});

export const kitabList = (): Call<{ id: number; title: string; description?: string }[]> => ({
  ...academics,
  name: "kitab",
  url: "kitab/list",
});

export const ubudiyahList = (): Call<{ id: number; name: string; description?: string }[]> => ({
  ...academics,
  name: "ubudiyah",
  url: "ubudiyah/list",
});
