import type {ErrorData} from '@/core/stores/useErrors';

/** What the result sheet says when a service gave no usable answer. */
export const TECHNICAL_ISSUE = {
  title: 'There seems to be a technical issue.',
  description: 'Please try again later.',
  icon: 'Fault',
  errorTriggerEvent: 'Done',
} satisfies ErrorData;
