/** The status of a write that the shop carries out only when it comes again with the code that it has sent by SMS. */
export const CODE_WANTED = 202;
