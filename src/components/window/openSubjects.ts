/** What the open sheets are about, such as a pupil's record; the topmost sheet's subject is the last. */
export const openSubjects: object[] = [];

/** Called by a sheet that opens. The answer is called when the sheet closes. */
export function openSubject(subject: object): () => void {
  openSubjects.push(subject);
  return () => void openSubjects.splice(openSubjects.indexOf(subject), 1);
}
