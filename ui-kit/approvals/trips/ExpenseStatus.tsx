import { Pill } from '../../corporate/Pill';

export interface ExpenseStatusProps {
  /** The colour has six digits: the fill follows from it. */
  statusObj: { text: string; color: string };
}

export function ExpenseStatus({ statusObj: { text, color } }: ExpenseStatusProps) {
  return <Pill text={text} color={color} />;
}
