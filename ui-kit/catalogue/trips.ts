/** Sample data that the trips of a company share. */
export const requestedTrip = {
  masterTripId: 'TP962KDG',
  tripStartDate: 'Thu, 22 Nov',
  tripEndDate: 'Thu, 23 Nov',
};

/**
 * Gives `[{ key: 'TRAIN' }, { key: 'HOTEL' }, ...]`, in the order of the names.
 */
export const legsOfEachKind = ['TRAIN', 'HOTEL', 'CAB', 'BUS', 'FLIGHT'].map((key) => ({ key }));

export const approvalPending = {
  key: 'APPROVAL_PENDING',
  value: 'Approval pending',
  textColor: '#ffa239',
};

export const soldOutNotice =
  'The flight that was picked is sold out. Please let Meera Joshi know, so that she can pick another one.';

const payment = {
  tripTitle: 'Team meeting in Pune',
  start: "06 Jan'23",
  end: "07 Jan'23",
  amount: 1860.32,
};

/**
 * The entries differ only in `masterTripId`. The spread gives each one its own object, so a change
 * to one does not reach the others.
 */
export const payments = ['TPZSMYAJ', 'TPZSMYAK', 'TPZSMYAL', 'TPZSMYAM'].map((masterTripId) => ({
  ...payment,
  masterTripId,
}));
