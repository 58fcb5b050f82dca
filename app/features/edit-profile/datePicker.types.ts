export interface DatePickerProps {
  /** What the day is, for screen readers. */
  label: string;
  /** The day that it opens on, as the server writes it. Without one it is today. */
  value?: string | null;
  onConfirm: (day: string) => void;
  onCancel: () => void;
}
