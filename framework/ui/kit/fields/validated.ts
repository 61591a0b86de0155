import type { ClassName } from '@/framework/ui/styles';
import { messagesOf, type ValidationMessages } from './Validation';

/** Every form control renders its messages under itself. */
export interface Validated {
  validation?: ValidationMessages;
  validationClassName?: ClassName;
}

export const hasMessages = (validation?: ValidationMessages) => messagesOf(validation).length > 0;
