import { Pill } from '../../corporate/Pill';

export interface ExpenseStatusProps {
  /**
   * `color` needs six hexadecimal digits, because `Pill` adds two digits for the opacity of its
   * background.
   */
  statusObj: { text: string; color: string };
}

export function ExpenseStatus({ statusObj: { text, color } }: ExpenseStatusProps) {
  return <Pill text={text} color={color} />;
}
