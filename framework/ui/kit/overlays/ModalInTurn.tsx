import { createContext, use, useLayoutEffect, useState } from 'react';
import { AppState, type ModalProps, Modal as NativeModal, RootTagContext } from 'react-native';

interface Layer {
  /** The modal in whose content this one lies. */
  outer?: Layer;
  isAnimated: boolean;
  isMounted: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** Once it has unmounted, a modal can't tell when it has gone. Sliding away takes half a second. */
const unmountedMoveMs = ({ isAnimated }: Layer) => (isAnimated ? 700 : 100);
/** What hasn't told by then was refused. */
const PATIENCE_MS = 3000;

/** In the order in which they get their turn. */
const wanted = new Set<Layer>();
/** Each is presented by the one before it. One that opens is the last already, one that closes has left. */
const open: Layer[] = [];
let moving: Layer | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** iOS may release the app's window with a modal open, and start the app anew in the next one, in the same script. */
let latestWindow = 0;

const startMove = (layer: Layer) => {
  moving = layer;
  clearTimeout(timer);
  timer = layer.isMounted ? setTimeout(giveUp, PATIENCE_MS, layer) : setTimeout(endMove, unmountedMoveMs(layer));
};

const endMove = () => {
  clearTimeout(timer);
  moving = undefined;
  proceed();
};

/** A late event, whose move was given up, says nothing about the present one. */
const told = (layer: Layer, isOpen: boolean) => {
  if (moving === layer && (open.at(-1) === layer) === isOpen) endMove();
};

/** A sheet of the system's keeps a modal from opening. Closed first, it is presented anew, after those that wait. */
const giveUp = (layer: Layer) => {
  // In the background iOS may leave a move unfinished, and on the return this timer is faster than the event.
  if (AppState.currentState === 'background') return startMove(layer);
  const isStillWanted = wanted.delete(layer);
  endMove();
  if (!isStillWanted) return;
  wanted.add(layer);
  proceed();
};

/** Closes the last modal, or opens another on it. The end of that move leads back here. */
const proceed = () => {
  if (moving) return;
  const last = open.at(-1);
  const closes = open.some((layer) => !wanted.has(layer));
  const next = closes ? last : [...wanted].find(({ outer }) => outer === last);
  if (!next) return;
  if (closes) open.pop();
  else open.push(next);
  startMove(next);
  next.setOpen(!closes);
};

const Outer = createContext<Layer | undefined>(undefined);

/**
 * React Native's modal for iOS, which presents a modal only on the last one, takes only the last one away, and does
 * neither while one moves. What it refuses never shows, or stays as an empty layer that takes all touches.
 */
export const ModalInTurn = ({ visible = true, onShow, onDismiss, children, ...props }: ModalProps) => {
  const outer = use(Outer);
  const window = use(RootTagContext);
  const isAnimated = (props.animationType ?? 'none') !== 'none';
  const [isOpen, setOpen] = useState(false);
  const [layer] = useState<Layer>(() => ({ outer, isAnimated, isMounted: true, setOpen }));

  useLayoutEffect(() => {
    // A frozen screen's effects end, too, and start again.
    layer.isMounted = true;
    return () => {
      layer.isMounted = false;
      if (moving === layer) startMove(layer);
    };
  }, [layer]);
  useLayoutEffect(() => {
    if (!visible || window < latestWindow) return;
    if (window > latestWindow) {
      latestWindow = window;
      wanted.clear();
      // Not closed: that could free the old window, and the app in it would end the new one's navigation as it unmounts.
      open.length = 0;
      endMove();
    }
    wanted.add(layer);
    proceed();
    return () => {
      wanted.delete(layer);
      proceed();
    };
  }, [visible, layer, window]);

  return (
    <NativeModal
      {...props}
      visible={isOpen}
      onShow={(event) => {
        told(layer, true);
        onShow?.(event);
      }}
      onDismiss={() => {
        told(layer, false);
        onDismiss?.();
      }}
    >
      <Outer value={layer}>{children}</Outer>
    </NativeModal>
  );
};
