/** A browser without a share sheet takes the text to the clipboard. */
export async function shareText(text: string): Promise<"offered" | "copied"> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return "copied";
  }
  await navigator.share({ text }).catch((error: Error) => {
    // The user has changed their mind.
    if (error.name !== "AbortError") throw error;
  });
  return "offered";
}
