/** What the open sheets are about, such as a pupil's record; the topmost sheet's subject is the last. */
export const openSubjects: object[] = [];

/** A sheet calls this function when it opens, and the returned function when it closes. */
export function openSubject(subject: object): () => void {
  openSubjects.push(subject);
  return () => void openSubjects.splice(openSubjects.indexOf(subject), 1);
}
