import { Utils } from '#/core/constants';

/** Days are API dates, which sort by their text. */
export interface Stay {
  checkIn: string;
  /** Empty until the guest has chosen it. */
  checkOut: string;
  /** Which of the two the next day is for. */
  isChoosingCheckOut: boolean;
}

type Choice = { day: string } | { isChoosingCheckOut: boolean };

/** The stay of the search card. One that lies in the past moves on to the first day there is. */
export function startStay(
  minDate: string,
  startDate = '',
  endDate = '',
  isChoosingCheckOut = false,
): Stay {
  const checkIn = startDate > minDate ? startDate : minDate;
  const checkOut = endDate > checkIn ? endDate : Utils.getNextDate(checkIn);
  return { checkIn, checkOut, isChoosingCheckOut };
}

export function chooseStay(stay: Stay, choice: Choice): Stay {
  if ('isChoosingCheckOut' in choice) return { ...stay, ...choice };
  const { day } = choice;
  return stay.isChoosingCheckOut && day > stay.checkIn
    ? { ...stay, checkOut: day, isChoosingCheckOut: false }
    : { checkIn: day, checkOut: '', isChoosingCheckOut: true };
}
