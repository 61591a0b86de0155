import { createContext, use, useLayoutEffect, useState } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';

interface Layer {
  /** The modal in whose content this one lies. */
  outer?: Layer;
  isAnimated: boolean;
  isUnmounted?: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** Once it has unmounted, a modal can't tell when it has gone. Sliding away takes half a second. */
const unmountedMoveMs = ({ isAnimated }: Layer) => (isAnimated ? 700 : 100);
/** What hasn't told by then was refused. */
const PATIENCE_MS = 3000;

const wanted = new Set<Layer>();
/** Each is presented by the one before it. */
const open: Layer[] = [];
let moving: Layer | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const isWanted = (layer: Layer): boolean => wanted.has(layer) && (!layer.outer || isWanted(layer.outer));

const startMove = (layer: Layer) => {
  moving = layer;
  clearTimeout(timer);
  timer = layer.isUnmounted ? setTimeout(endMove, unmountedMoveMs(layer)) : setTimeout(giveUp, PATIENCE_MS, layer);
};

const endMove = () => {
  clearTimeout(timer);
  moving = undefined;
  proceed();
};

/** A sheet of the system's keeps a modal from opening. Closed first, it is presented anew. */
const giveUp = (layer: Layer) => {
  if (open.at(-1) !== layer) return endMove();
  open.pop();
  startMove(layer);
  layer.setOpen(false);
};

/** Closes the last modal, or opens another on it. The end of that move leads back here. */
const proceed = () => {
  if (moving) return;
  const last = open.at(-1);
  const closes = last && !isWanted(last);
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
  const isAnimated = (props.animationType ?? 'none') !== 'none';
  const [isOpen, setOpen] = useState(false);
  const [layer] = useState<Layer>(() => ({ outer, isAnimated, setOpen }));

  useLayoutEffect(
    () => () => {
      layer.isUnmounted = true;
      if (moving === layer) startMove(layer);
    },
    [layer],
  );
  useLayoutEffect(() => {
    if (!visible) return;
    wanted.add(layer);
    proceed();
    return () => {
      wanted.delete(layer);
      proceed();
    };
  }, [visible, layer]);

  return (
    <NativeModal
      {...props}
      visible={isOpen}
      onShow={(event) => {
        endMove();
        onShow?.(event);
      }}
      onDismiss={() => {
        endMove();
        onDismiss?.();
      }}
    >
      <Outer value={layer}>{children}</Outer>
    </NativeModal>
  );
};
