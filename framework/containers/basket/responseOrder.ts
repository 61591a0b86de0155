/**
 * Every response holds the whole basket, and on a bad connection they don't come in the order of their requests.
 * Call this when a request is sent, and its result when the response arrives: that is false if the response is stale,
 * because a later request's has come first. A fetch during which a write was answered is stale too: the shop may have
 * read the basket before that write reached it.
 */
export const responseOrder = () => {
  let sent = 0;
  let latestResponse = 0;
  let answeredWrites = 0;
  return ({ isWrite }: { isWrite: boolean }) => {
    const mine = ++sent;
    const writesBefore = answeredWrites;
    return () => {
      const missesWrite = !isWrite && answeredWrites > writesBefore;
      if (isWrite) answeredWrites++;
      latestResponse = Math.max(latestResponse, mine);
      return latestResponse === mine && !missesWrite;
    };
  };
};
