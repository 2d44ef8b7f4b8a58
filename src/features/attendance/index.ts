export { DayList } from "./day/DayList";
export { EntryRow } from "./day/EntryRow";
export { titleOf } from "./day/entries";
export { useEvents } from "./day/useEvents";
export { LessonPupils } from "./list/LessonPupils";
export { NumberForm } from "./marking/NumberForm";
export { dailySchoolEvents, lessonPupils, listName, schoolEvents, weekdaySchedules } from "./requests";
