/** Whether a text is JSON of a truthy value: "null", "0" and "false" carry no message. */
export const isJson = (text: string) => {
  try {
    return Boolean(JSON.parse(text));
  } catch {
    return false;
  }
};
