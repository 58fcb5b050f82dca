import { type SubTripAction } from '../itinerary/types';
import { type StatusObject } from '../utils/status';

type Text = string | null;

/** A trip as a row of a list shows it. Its texts come ready to be shown. */
export interface TripSummary {
  masterTripId: string;
  title?: Text;
  tripStartDate?: Text;
  tripEndDate?: Text;
  /** Names. */
  travellers?: string[] | null;
  /** The kinds of its legs. */
  subTripsIcon?: { key: string }[] | null;
  isProcessing?: boolean | null;
  actionsDisabled?: boolean | null;
  status?: StatusObject | null;
  requestType?: Text;
  requestedBy?: Text;
  actions?: SubTripAction[] | null;
}

export type OnTripPress = (trip: { masterTripId: string }) => void;

/** What is to be said above the buttons of a request. */
export interface ActionMessage {
  /** "INFO" or "ERROR". */
  type: string;
  value?: Text;
}

export interface ApproverRecord {
  primaryText?: Text;
  /** Shown when there is no `primaryText`. */
  managerName?: Text;
  designation?: Text;
  timeOfStatusUpdate?: Text;
  /** The request is now with this approver. */
  waiting?: boolean | null;
  /** A value of `MANAGER_APPROVAL_STATUS`. */
  status?: Text;
  delegatedApprover?: { name?: Text; designation?: Text } | null;
}

/** How long a trip can still be paid for, in words. */
interface PaymentDeadline {
  /** The time that is left. */
  key?: Text;
  /** The rest of the sentence. */
  value?: Text;
}

export interface PaymentRequest {
  masterTripId: string;
  tripTitle?: Text;
  start?: Text;
  end?: Text;
  /** In rupees. */
  amount?: number | null;
  deadLine?: PaymentDeadline | null;
}

interface ExpenseStatusRecord {
  /** A value of `EXPENSE_CLAIM_STATUS`, or another word of the server. */
  type?: Text;
}

/** An expense as a row of a list shows it. Its texts come ready to be shown. */
export interface ExpenseItem {
  expenseType?: Text;
  /** Address of the picture for the type. */
  expenseIcon?: Text;
  title?: Text;
  amount?: Text;
  date?: Text;
  outOfPolicy?: boolean | null;
  /** There are receipts to open. */
  viewReceipt?: boolean | null;
  receiptCount?: number | null;
  status?: ExpenseStatusRecord | null;
  approverActionDisabled?: boolean | null;
}

/** An expense as its own page shows it. */
export interface ExpenseDetail {
  expenseType?: Text;
  expenseIcon?: Text;
  name?: Text;
  /** The vehicle and its rate, for a distance. */
  entitlementDetail?: Text;
  amount?: Text;
  outOfPolicy?: boolean | null;
  outOfPolicyReasons?: unknown;
  expenseDate?: Text;
  status?: ExpenseStatusRecord | null;
  notes?: Text;
  /** Addresses of the pictures. */
  receipts?: string[] | null;
}

/** A receipt that was picked on the phone, or has been uploaded. */
export interface ReceiptFile {
  id?: string | number | null;
  uri?: Text;
  name?: Text;
  /** In bytes. */
  size?: number | null;
}

export interface MonthOption {
  name: string;
  isSelected?: boolean | null;
  /** Stands for a choice of more months. */
  showAsDropdown?: boolean | null;
}

/** Fields besides these come back as they were. */
export interface ExpenseTypeOption {
  key: string;
  name: string;
  isSelected?: boolean | null;
}
