const AXES = {
  x: {
    pointer: 'clientX',
    offset: 'scrollLeft',
    edge: 'left',
    overflow: 'overflowX',
    size: 'clientWidth',
    content: 'scrollWidth',
  },
  y: {
    pointer: 'clientY',
    offset: 'scrollTop',
    edge: 'top',
    overflow: 'overflowY',
    size: 'clientHeight',
    content: 'scrollHeight',
  },
} as const;
type Axis = (typeof AXES)[keyof typeof AXES];

/** These do something of their own with a drag. */
const OWN_DRAG = 'input, textarea, [role="slider"], .leaflet-container';
/** In points: less is a click, and a page turns after a longer way. */
const CLICK_TOLERANCE = 6;
const PAGE_TURN = 30;
/** A released list glides on for as far as the pointer would have moved in this time. */
const GLIDE_MS = 250;
const RESTING_MS = 80;

const scrollerOf = (element: Element | null, axis: Axis): HTMLElement | undefined => {
  if (!(element instanceof HTMLElement)) return element ? scrollerOf(element.parentElement, axis) : undefined;
  const style = getComputedStyle(element);
  if (style.touchAction === 'none') return undefined;
  const scrolls = /auto|scroll/.test(style[axis.overflow]) && element[axis.content] > element[axis.size];
  return scrolls ? element : scrollerOf(element.parentElement, axis);
};

const startDrag = (scroller: HTMLElement, axis: Axis, down: PointerEvent) => {
  const startOffset = scroller[axis.offset];
  const isPager = getComputedStyle(scroller).scrollSnapType !== 'none' || scroller.style.scrollSnapType === 'none';
  // A pager would snap back after every step.
  if (isPager) scroller.style.scrollSnapType = 'none';
  let last = down;
  let speed = 0;

  const travelTo = (event: PointerEvent) => down[axis.pointer] - event[axis.pointer];
  return {
    move(event: PointerEvent) {
      speed = (last[axis.pointer] - event[axis.pointer]) / Math.max(1, event.timeStamp - last.timeStamp);
      last = event;
      scroller[axis.offset] = startOffset + travelTo(event);
    },
    release(event: PointerEvent) {
      const travel = travelTo(event);
      if (isPager) {
        const page = Math.round(startOffset / scroller[axis.size]) + (Math.abs(travel) > PAGE_TURN ? Math.sign(travel) : 0);
        // Not `scrollTo`: react-native-web replaces that method on its scroll views.
        scroller.scroll({ [axis.edge]: page * scroller[axis.size], behavior: 'smooth' });
        // Snapping stays off until a finger or the wheel needs it: switched on now, it would end the slide.
        const snapAgain = () => scroller.style.removeProperty('scroll-snap-type');
        for (const type of ['touchstart', 'wheel']) scroller.addEventListener(type, snapAgain, { once: true, passive: true });
      } else if (event.timeStamp - last.timeStamp < RESTING_MS) {
        scroller.scrollBy({ [axis.edge]: speed * GLIDE_MS, behavior: 'smooth' });
      }
    },
  };
};

/** A drag with the mouse scrolls, as a finger does, and doesn't end in a click. */
export const scrollByMouseDrag = (signal: AbortSignal) => {
  let down: PointerEvent | undefined;
  let drag: ReturnType<typeof startDrag> | undefined;
  let swallowsClick = false;
  const on = <Type extends keyof WindowEventMap>(type: Type, listener: (event: WindowEventMap[Type]) => void) =>
    addEventListener(type, listener, { signal, capture: true });

  on('pointerdown', (event) => {
    const isFree = event.target instanceof Element && !event.target.closest(OWN_DRAG);
    down = event.pointerType === 'mouse' && event.button === 0 && isFree ? event : undefined;
    drag = undefined;
  });

  on('pointermove', (event) => {
    if (down && !drag) {
      const [across, along] = [Math.abs(event.clientX - down.clientX), Math.abs(event.clientY - down.clientY)];
      if (Math.max(across, along) < CLICK_TOLERANCE) return;
      const axis = across > along ? AXES.x : AXES.y;
      const scroller = scrollerOf(down.target as Element, axis);
      drag = scroller && startDrag(scroller, axis, down);
    }
    if (drag) getSelection()?.removeAllRanges();
    drag?.move(event);
  });

  on('pointerup', (event) => {
    drag?.release(event);
    swallowsClick = Boolean(drag);
    down = drag = undefined;
    // The click follows at once, if at all.
    setTimeout(() => {
      swallowsClick = false;
    });
  });

  on('click', (event) => swallowsClick && event.stopPropagation());
  // The browser would lift a picture out of the page instead.
  on('dragstart', (event) => down && event.preventDefault());
};
