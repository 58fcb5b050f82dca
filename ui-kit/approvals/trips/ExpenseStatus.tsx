import { Pill } from '../../corporate/Pill';

export interface ExpenseStatusProps {
  /** `color` needs six hexadecimal digits, because the background is made from it. */
  statusObj: { text: string; color: string };
}

export function ExpenseStatus({ statusObj: { text, color } }: ExpenseStatusProps) {
  return <Pill text={text} color={color} />;
}
