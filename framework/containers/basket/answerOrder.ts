/**
 * Every answer holds the whole basket, and on a bad connection they don't come in the order of their requests.
 * Each call notes a request that leaves. What it gives back is asked when the answer is there, and says whether it is
 * in turn: whether no request that left later has been answered before it.
 */
export const answerOrder = () => {
  let sent = 0;
  let answered = 0;
  return () => {
    const mine = ++sent;
    return () => {
      answered = Math.max(answered, mine);
      return answered === mine;
    };
  };
};
