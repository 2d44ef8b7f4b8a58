/** When the user last opened a list of files. */
let opened = 0;

/** Hands over what the user has chosen in a list of files. */
export const afterSystemWindow = <Answer>(answer: Promise<Answer>): Promise<Answer> => {
  opened = performance.now();
  return answer;
};

/**
 * Tells the libraries that the user has closed the list without a choice. Older browsers don't, and the form would wait
 * without end. But the user can only tap the page again, or type, when the list has gone.
 */
function tellClosed() {
  // A tap within a second may be the second half of the double tap that has opened the list.
  if (performance.now() < opened + 1000) return;
  // Each list belongs to a hidden field. If the field has files, the libraries are still reading them.
  for (const field of document.querySelectorAll<HTMLInputElement>("input[type=file]"))
    if (!field.files?.length) field.dispatchEvent(new Event("cancel"));
}

// Nothing shows whether a browser tells the libraries itself, but all browsers that know `Array.fromAsync` do.
if (!("fromAsync" in Array)) for (const event of ["pointerdown", "keydown"]) addEventListener(event, tellClosed, true);
