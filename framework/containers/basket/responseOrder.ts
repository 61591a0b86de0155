/**
 * Every response holds the whole basket, and on a bad connection they don't come in the order of their requests.
 * Call this when a request is sent, and its result when the response arrives: that is false if the response is stale,
 * because a later request's has come first.
 */
export const responseOrder = () => {
  let sent = 0;
  let latestResponse = 0;
  return () => {
    const mine = ++sent;
    return () => {
      latestResponse = Math.max(latestResponse, mine);
      return latestResponse === mine;
    };
  };
};
