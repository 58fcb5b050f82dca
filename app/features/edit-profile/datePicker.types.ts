export interface DatePickerProps {
  /** Name of the date, for screen readers. */
  label: string;
  /** The date that is shown first, in the server's format. Today if it is missing. */
  value?: string | null;
  onConfirm: (day: string) => void;
  onCancel: () => void;
}
