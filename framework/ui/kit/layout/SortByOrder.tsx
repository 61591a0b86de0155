import { Children, isValidElement, type ReactNode } from 'react';

/** @edition The children that have an `order` other than 0, by that order. */
export const SortByOrder = ({ children }: { children?: ReactNode }) =>
  Children.toArray(children)
    .filter(isValidElement<{ order: number }>)
    .filter(({ props }) => props.order)
    .sort((one, other) => one.props.order - other.props.order);
