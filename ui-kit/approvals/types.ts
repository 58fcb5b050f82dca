import { type SubTripAction } from '../itinerary/types';
import { type StatusObject } from '../utils/status';

type Text = string | null;

/** A trip in a list. Its texts are already formatted. */
export interface TripSummary {
  masterTripId: string;
  title?: Text;
  tripStartDate?: Text;
  tripEndDate?: Text;
  /** Names of the travellers. */
  travellers?: string[] | null;
  /** Kinds of the trip's legs, such as a flight. */
  subTripsIcon?: { key: string }[] | null;
  isProcessing?: boolean | null;
  actionsDisabled?: boolean | null;
  status?: StatusObject | null;
  requestType?: Text;
  requestedBy?: Text;
  actions?: SubTripAction[] | null;
}

export type OnTripPress = (trip: { masterTripId: string }) => void;

/** A notice above the buttons of a request. */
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
  /** True while the request waits for this approver. */
  waiting?: boolean | null;
  /** A value of `MANAGER_APPROVAL_STATUS`. */
  status?: Text;
  delegatedApprover?: { name?: Text; designation?: Text } | null;
}

/** The time that is left to pay for a trip, in words. */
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
  /** Amount in rupees. */
  amount?: number | null;
  deadLine?: PaymentDeadline | null;
}

interface ExpenseStatusRecord {
  /** A value of `EXPENSE_CLAIM_STATUS`, or another one that the server sends. */
  type?: Text;
}

/** An expense in a list. Its texts are already formatted. */
export interface ExpenseItem {
  expenseType?: Text;
  /** URL of the picture for the type. */
  expenseIcon?: Text;
  title?: Text;
  amount?: Text;
  date?: Text;
  outOfPolicy?: boolean | null;
  /** True if there are receipts to open. */
  viewReceipt?: boolean | null;
  receiptCount?: number | null;
  status?: ExpenseStatusRecord | null;
  approverActionDisabled?: boolean | null;
}

/** An expense on its own page. */
export interface ExpenseDetail {
  expenseType?: Text;
  expenseIcon?: Text;
  name?: Text;
  /** The vehicle and its rate, if a distance is claimed. */
  entitlementDetail?: Text;
  amount?: Text;
  outOfPolicy?: boolean | null;
  outOfPolicyReasons?: unknown;
  expenseDate?: Text;
  status?: ExpenseStatusRecord | null;
  notes?: Text;
  /** URLs of the pictures. */
  receipts?: string[] | null;
}

/** A receipt that was picked on the phone or is already uploaded. */
export interface ReceiptFile {
  id?: string | number | null;
  uri?: Text;
  name?: Text;
  /** Size in bytes. */
  size?: number | null;
}

export interface MonthOption {
  name: string;
  isSelected?: boolean | null;
  /** True for the entry that opens the list of all months. */
  showAsDropdown?: boolean | null;
}

/** Additional fields are returned unchanged. */
export interface ExpenseTypeOption {
  key: string;
  name: string;
  isSelected?: boolean | null;
}
