/** A browser without a share sheet copies the message. Closing the sheet counts as a failure there. */
export const shareSheet: typeof import('./shareSheet').shareSheet = async ({ title, message }) => {
  const offered = navigator.share?.({ title, text: message }) ?? navigator.clipboard?.writeText(message);
  await offered?.catch(() => {});
};
