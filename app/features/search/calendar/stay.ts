/** Dates are in the format of the API, which can be compared as text. */
export interface Stay {
  checkIn: string;
  /** Empty until the guest has chosen it. */
  checkOut: string;
  /** True if the next day that the guest presses is the check-out. */
  isChoosingCheckOut: boolean;
}

type Choice = { day: string } | { isChoosingCheckOut: boolean };

export function chooseStay(stay: Stay, choice: Choice): Stay {
  if ('isChoosingCheckOut' in choice) return { ...stay, ...choice };
  const { day } = choice;
  return stay.isChoosingCheckOut && day > stay.checkIn
    ? { ...stay, checkOut: day, isChoosingCheckOut: false }
    : { checkIn: day, checkOut: '', isChoosingCheckOut: true };
}
