/** Copies a text in the older way, the only one that some web views allow. Tells whether that has worked. */
function copyFromPage(text: string): boolean {
  const fill = (copying: ClipboardEvent) => {
    copying.clipboardData?.setData("text/plain", text);
    copying.preventDefault();
  };
  document.addEventListener("copy", fill);
  const isCopied = document.execCommand("copy");
  document.removeEventListener("copy", fill);
  return isCopied;
}

/** Fails if the browser doesn't let the page write to the clipboard, such as a while after the user's tap. */
export async function copyText(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
  } catch (error) {
    if (!copyFromPage(text)) throw error;
  }
}
