/**
 * Every response holds the whole basket, and on a bad connection they don't come in the order of their requests.
 * Each call notes a request that leaves. What it gives back is asked when the response is there, and says whether it is
 * in turn: whether no request that left later has been latestResponse before it.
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
