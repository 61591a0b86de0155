// Runs in the measured page before its own scripts, and offers `globalThis.bench`.
(() => {
  const counts = { renders: 0, modules: 0 };
  const requestsUnderWay = new Set();
  const TILE = '[role=group][aria-label]:not([inert] *)';
  const FUNCTION_CLASS_REF_MEMO = [0, 1, 11, 15];

  /** Counts the modules that run and the components that render. React reports every commit to this hook, in production too. */
  const count = () => {
    let define;
    const counted =
      (factory) =>
      (...given) =>
        ++counts.modules && factory(...given);
    const defineCounted = (factory, ...rest) => define(counted(factory), ...rest);
    Object.defineProperty(globalThis, '__d', { get: () => define && defineCounted, set: (given) => (define = given) });
    const walk = (first) => {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        if (FUNCTION_CLASS_REF_MEMO.includes(fiber.tag) && fiber.flags & 1) counts.renders++;
        if (fiber.child !== fiber.alternate?.child) walk(fiber.child);
      }
    };
    const onCommitFiberRoot = (_, root) => bench.countsRenders && walk(root.current);
    globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot };
  };

  /** Stamps the first frame that shows such an element: loaded, visible and under no spinner. */
  const watchFor = (selector) => {
    // The home page's banner lies in a frame, whose stamps would pass for the app's.
    if (window !== top) return;
    console.timeStamp('begun');
    const boxesOf = (wanted) =>
      [...document.querySelectorAll(`${wanted}:not([inert] *)`)].map((node) => [node, node.getBoundingClientRect()]);
    const meet = (a, b) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;
    const shows = ([node, box]) =>
      (node.tagName !== 'IMG' || (node.naturalWidth && node.width >= 100)) &&
      node.parentElement.checkVisibility({ opacityProperty: true }) &&
      meet(box, new DOMRect(0, 0, innerWidth, innerHeight)) &&
      !boxesOf('[role=progressbar]').some(([, spinner]) => meet(box, spinner));
    let isDue = false;
    const look = () => {
      const [node] = boxesOf(selector).find(shows) ?? [];
      isDue = Boolean(node);
      if (!node) return;
      setTimeout(() => {
        bench.shown = { at: Date.now(), src: node.src, ...counts };
        console.timeStamp('shown');
      });
    };
    const lookSoon = () => {
      if (!isDue) isDue = requestAnimationFrame(look);
    };
    new MutationObserver(lookSoon).observe(document, { subtree: true, childList: true, attributes: true });
    document.addEventListener('load', lookSoon, true);
  };

  /** The same distance in every frame, and no step before the last one's responses are in: the same work on any machine. */
  const fling = async (step, place) => {
    let list = document.querySelector(TILE);
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    const isReached = () => [...list.querySelectorAll(TILE)].some(({ ariaLabel }) => Number(ariaLabel.split('#')[1]) >= place);
    const loaded = (picture) =>
      new Promise((done) => {
        for (const type of ['load', 'error']) picture.addEventListener(type, done);
        setTimeout(done, 2000);
      });
    for (let stuck = 0; !isReached(); ) {
      const top = list.scrollTop;
      list.scrollTop = top + step;
      await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
      stuck = list.scrollTop === top ? stuck + 1 : 0;
      if (stuck > 300) throw new Error('The list ends too early.');
      await Promise.all([
        ...requestsUnderWay,
        ...[...list.querySelectorAll('img')].filter(({ complete }) => !complete).map(loaded),
      ]);
    }
  };

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    const ended = new Promise((done) => this.addEventListener('loadend', () => done(requestsUnderWay.delete(ended))));
    requestsUnderWay.add(ended);
    send.call(this, body);
  };

  localStorage.setItem('didAppLaunchBefore', 'true');
  globalThis.bench = { counts, countsRenders: true, count, watchFor, fling };
})();
