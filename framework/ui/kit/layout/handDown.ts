import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';

/** What says who an element is, or where it lies, is true of that element alone. */
const OWN = /^(role|id|nativeID|ref|tabIndex|onLayout|onAccessibility.+)$|^(aria-|accessib)/;

/** The children with the parent's props laid over their own. */
export const handDown = (children: ReactNode, props: object) => {
  const shared = Object.entries(props).filter(([name]) => !OWN.test(name));
  if (shared.length === 0) return children;

  const given = Object.fromEntries(shared.filter(([, value]) => value !== undefined));
  return Children.map(children, (child) =>
    isValidElement(child) && child.type !== Fragment ? cloneElement(child, given) : child,
  );
};
