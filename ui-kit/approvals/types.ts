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
  /** The kind of each leg of the trip: "HOTEL", "FLIGHT", "CAB", "BUS" or "TRAIN". */
  subTripsIcon?: { key: string }[] | null;
  isProcessing?: boolean | null;
  actionsDisabled?: boolean | null;
  status?: StatusObject | null;
  requestType?: Text;
  requestedBy?: Text;
  /**
   * `ReceivedTripCard` looks for the types "VIEW_DETAILS", "DENY" and "APPROVE", `SubmittedTripCard`
   * for "SEND_REMINDER".
   */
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

/** A sentence that says how much time the user has left to pay for a trip. */
interface PaymentDeadline {
  /** Start of the sentence: the time that is left. */
  key?: Text;
  /** Rest of the sentence. */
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
  /** A value of `EXPENSE_CLAIM_STATUS`. The server may also send other values. */
  type?: Text;
}

/** An expense in a list. Its texts are already formatted. */
export interface ExpenseItem {
  expenseType?: Text;
  /** URL of the picture for the expense type. */
  expenseIcon?: Text;
  title?: Text;
  amount?: Text;
  date?: Text;
  outOfPolicy?: boolean | null;
  /** True if the expense has receipts that the user can open. */
  viewReceipt?: boolean | null;
  receiptCount?: number | null;
  status?: ExpenseStatusRecord | null;
  approverActionDisabled?: boolean | null;
}

/** The data for the page of one expense. */
export interface ExpenseDetail {
  expenseType?: Text;
  expenseIcon?: Text;
  name?: Text;
  /** The vehicle and its rate. Only mileage claims have this text. */
  entitlementDetail?: Text;
  amount?: Text;
  outOfPolicy?: boolean | null;
  outOfPolicyReasons?: unknown;
  expenseDate?: Text;
  status?: ExpenseStatusRecord | null;
  notes?: Text;
  /** URLs of the receipts' pictures. */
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

/**
 * An option of the filter for expense types. The app can add more fields, and gets them back
 * unchanged.
 */
export interface ExpenseTypeOption {
  key: string;
  name: string;
  isSelected?: boolean | null;
}
