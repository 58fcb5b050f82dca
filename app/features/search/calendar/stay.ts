/** Days are API dates, which sort by their text. */
export interface Stay {
  checkIn: string;
  /** Empty until the guest has chosen it. */
  checkOut: string;
  /** Which of the two the next day is for. */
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
