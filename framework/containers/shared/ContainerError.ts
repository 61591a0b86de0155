import type { Failure } from '@/framework/core/http/request';
import type { ValidationResult } from '@/framework/core/validation';

/** The shop's refusal: its messages under the names of the fields that were sent. */
export type ApiError<Field extends string = never> = { [Name in Field | 'non_field_errors']?: string[] } & { detail?: string };

/** The `error` of a slice: what the form's own check found, what the shop refused, or the failed request as it is. */
export interface ContainerError<Field extends string = never> extends Partial<Failure> {
  validation?: ValidationResult;
  /** Absent when no response came. */
  apiError?: ApiError<Field>;
}

/** No error, in the slices that say so by an empty list. Reading from it gives nothing, as from an empty record. */
export const NO_ERROR = [] as object;

export const refusal = ({ response }: Failure): ContainerError => ({ apiError: response?.data });

/** Whether the error comes from a failed submit, also one without a response. */
export const isRefusal = (error: object) => 'apiError' in error;
