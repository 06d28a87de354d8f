/** Neutral, asks for attention, failed, succeeded. */
export type StatusTone = 'muted' | 'amber' | 'red' | 'green';

/** Text that carries its state by colour alone, such as a note under a list. */
export const toneTextClasses: Record<StatusTone, string> = {
  muted: 'text-muted',
  amber: 'text-warning-ink',
  red: 'text-danger-ink',
  green: 'text-success-ink',
};
